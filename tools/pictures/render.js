import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';
import gifenc from 'gifenc';
import jpeg from 'jpeg-js';

const { GIFEncoder, applyPalette, quantize } = gifenc;
const openSansBold = createRequire(import.meta.url).resolve('@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf');

const draw = (svg, width) =>
  new Resvg(svg, {
    fitTo: width ? { mode: 'width', value: width } : { mode: 'original' },
    font: { fontFiles: [openSansBold], loadSystemFonts: false, defaultFontFamily: 'Open Sans' },
  }).render();

export const png = (svg, width) => draw(svg, width).asPng();

export function jpg(svg, width) {
  const image = draw(svg, width);
  return jpeg.encode({ data: image.pixels, width: image.width, height: image.height }, 82).data;
}

/** A moving picture on transparent. A GIF knows no half-transparent points, so it is drawn large to keep its edges smooth. */
export function gif({ frames, loops }, width) {
  const encoder = GIFEncoder();
  for (const frame of frames) {
    const { pixels } = draw(frame, width);
    for (let i = 0; i < pixels.length; i += 4) opaqueOrNothing(pixels, i);
    const palette = quantize(pixels, 64, { format: 'rgba4444', oneBitAlpha: true });
    const transparentIndex = palette.findIndex(([, , , alpha]) => alpha === 0);
    encoder.writeFrame(applyPalette(pixels, palette, 'rgba4444'), width, width, {
      palette,
      delay: 40,
      repeat: loops ? 0 : -1,
      transparent: transparentIndex >= 0,
      transparentIndex,
      dispose: 2,
    });
  }
  encoder.finish();
  return encoder.bytes();
}

/** Colours come multiplied by their opacity; a point kept as opaque gets its full colour back. */
function opaqueOrNothing(pixels, i) {
  const alpha = pixels[i + 3];
  const kept = alpha > 127;
  for (let channel = 0; channel < 3; channel++) {
    pixels[i + channel] = kept ? Math.min(255, Math.round((pixels[i + channel] * 255) / alpha)) : 0;
  }
  pixels[i + 3] = kept ? 255 : 0;
}
