/*
 * Keeps a bitmap of the layer, changes its pixels under a round brush, and measures progress
 * against a copy of the pixels taken at the start. Init has to run first, as it makes the bitmap,
 * the copy and the brush that the rest work on. A stroke clears a band between two points and then
 * stamps the brush on both ends, and the bitmap is applied once, after the last stamp.
 */
#include "minigames/eraser/Paint.h"

#include "engine/data/Fields.h"

#include <algorithm>
#include <cmath>

namespace Quillmere {

void Paint::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), Paint, paintImage, startTexture2D, brushColor, brushBackColor, brushSize,
           isEraser, blur, texturePaintScale, _completeOffset);
}

void Paint::Init() {
    Vector2 size = paintImage->Host().Size() * texturePaintScale;
    int width = static_cast<int>(size.x), height = static_cast<int>(size.y);
    outTexture2D =
        startTexture2D ? Bitmap::Of(*startTexture2D, width, height) : MakeShared<Bitmap>(width, height);
    // Copied before the first stroke, since IsComplete counts the pixels that differ from these.
    _startPixels = outTexture2D->Pixels();
    paintImage->bitmap = outTexture2D;
    CreateCircleBrush();
}

void Paint::CreateCircleBrush() {
    // At least one pixel, so that centre is never zero when it divides below.
    int size = std::max(static_cast<int>(texturePaintScale * static_cast<float>(brushSize)), 1);
    currentBrush.assign(static_cast<std::size_t>(size), std::vector<Color>(static_cast<std::size_t>(size)));
    float centre = static_cast<float>(size) / 2;
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            // Distance from the centre as a share of the radius: in a brush of 80, pixel (60, 40)
            // gives 0.5.
            float part = Distance({static_cast<float>(x), static_cast<float>(y)}, {centre, centre}) / centre;
            // 0 stands for brushColor and 1 for brushBackColor. Without blur the edge is hard;
            // half way out, a blur of 0.5 gives 0.0625 and a blur of 1 gives 0.25, so more blur
            // fades sooner.
            float back = part > 1 ? 1 : blur > 0 ? std::pow(part * part, 1 / blur) : 0;
            currentBrush[static_cast<std::size_t>(y)][static_cast<std::size_t>(x)] =
                Lerp(brushColor, brushBackColor, back);
        }
}

static std::uint8_t Mix(std::uint8_t from, float to, float part) {
    // The old value is a byte but the new one runs from 0 to 1, hence the 255: from 200 towards 0
    // at half strength gives 100.
    return static_cast<std::uint8_t>(std::lround(Lerp(static_cast<float>(from), to * 255, part)));
}

void Paint::DrawBrush(Pixel& pixel, Color brush) const {
    float strength = std::clamp(brush.a, 0.0f, 1.0f);
    if (!isEraser) {
        pixel[0] = Mix(pixel[0], brush.r, strength);
        pixel[1] = Mix(pixel[1], brush.g, strength);
        pixel[2] = Mix(pixel[2], brush.b, strength);
    }
    // Erasing touches alpha alone, and soft stamps add up: at half strength 255 becomes 128, then
    // 64.
    pixel[3] = Mix(pixel[3], isEraser ? 0 : 1, strength);
}

void Paint::Draw(Vector2 point, bool isApply) {
    Vector2 pixel = point * texturePaintScale;
    int size = static_cast<int>(currentBrush.size());
    int half = (size + 1) / 2;
    // The brush's lower left corner: a brush of 80 at pixel (100, 100) starts at (60, 60). Parts
    // that hang over the edge are skipped in the loop.
    int left = static_cast<int>(pixel.x) - half, bottom = static_cast<int>(pixel.y) - half;
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x)
            if (outTexture2D->Contains(left + x, bottom + y))
                DrawBrush(outTexture2D->At(left + x, bottom + y),
                          currentBrush[static_cast<std::size_t>(y)][static_cast<std::size_t>(x)]);
    if (isApply) outTexture2D->Apply();
}

void Paint::DrawBetweenPoint(Vector2 start, Vector2 end) {
    // The band takes pixels, while Draw scales its points itself; passing it scaled ones would
    // apply texturePaintScale twice.
    DrawLine(start * texturePaintScale, end * texturePaintScale);
    Draw(start, false);
    Draw(end, true);
}

// A band a little narrower than the brush, whose stamps round its ends.
void Paint::DrawLine(Vector2 start, Vector2 end) {
    // A brush of 80 at scale 1 gives about 38.1 pixels here, against 40 for the stamp.
    float radius = static_cast<float>(brushSize) * texturePaintScale / 2.1f;
    Vector2 way = end - start;
    // This is the squared length, which is what the projection below divides by.
    float length = way.x * way.x + way.y * way.y;
    auto from = [&](float a, float b) { return static_cast<int>(std::floor(std::min(a, b) - radius)); };
    auto to = [&](float a, float b) { return static_cast<int>(std::ceil(std::max(a, b) + radius)); };
    // Searches just the box round the stroke, widened by the radius on each side.
    for (int y = from(start.y, end.y); y <= to(start.y, end.y); ++y)
        for (int x = from(start.x, end.x); x <= to(start.x, end.x); ++x) {
            if (!outTexture2D->Contains(x, y)) continue;
            Vector2 at{static_cast<float>(x), static_cast<float>(y)}, offset = at - start;
            // The share of the way at which the stroke comes nearest to the pixel: from (0, 0) to
            // (10, 0), pixel (5, 3) gives 0.5 and lies 3 away. A stroke of no length takes 0,
            // which avoids dividing by zero and clears a disc.
            float along =
                length > 0 ? std::clamp((offset.x * way.x + offset.y * way.y) / length, 0.0f, 1.0f) : 0;
            if (Distance(offset, way * along) <= radius) outTexture2D->At(x, y) = {255, 255, 255, 0};
        }
}

bool Paint::IsComplete() const {
    const auto& now = outTexture2D->Pixels();
    std::size_t changed = 0;
    // A pixel counts as soon as any channel differs, however little, so half-rubbed ones count in
    // full.
    for (std::size_t i = 0; i < now.size(); ++i) changed += now[i] != _startPixels[i];
    // With an offset of 0.5, a bitmap of 200 by 100 needs 10000 changed pixels.
    return static_cast<float>(changed) >= _completeOffset * static_cast<float>(now.size());
}

} // namespace Quillmere
