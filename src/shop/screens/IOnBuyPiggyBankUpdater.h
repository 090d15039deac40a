#pragma once

namespace Quillmere {

// A screen that shows the piggy bank and is told when it was bought.
struct IOnBuyPiggyBankUpdater {
    virtual ~IOnBuyPiggyBankUpdater() = default;
    virtual void OnBuyPiggyBank() = 0;
};

} // namespace Quillmere
