import { decode, toRGBA8 } from 'upng-js';

const HEADERS = 54;
/** The offset of the colour type in a PNG, and the type without alpha, which Android writes for opaque pictures. */
const COLOUR_TYPE_AT = 25;
const OPAQUE = 2;

/**
 * Puts a white background behind a PNG, and returns it as a BMP, the simplest format that Android reads. Without this,
 * transparent parts would be black in a JPEG, and the manipulator can't set a background on Android. An opaque PNG is
 * returned unchanged.
 */
export function onWhite(png: Uint8Array): Uint8Array {
  // Avoids the decoding, which blocks a phone's JavaScript for seconds.
  if (png[COLOUR_TYPE_AT] === OPAQUE) return png;
  const image = decode(png.slice().buffer);
  const { width, height } = image;
  const pixels = new Uint8Array(toRGBA8(image)[0]);
  const rowLength = Math.ceil((width * 3) / 4) * 4;
  const file = new Uint8Array(HEADERS + rowLength * height);

  const headers = new DataView(file.buffer);
  file.set([...'BM'].map((letter) => letter.charCodeAt(0)));
  headers.setUint32(2, file.length, true);
  headers.setUint32(10, HEADERS, true);
  headers.setUint32(14, 40, true); // the second header's length
  headers.setInt32(18, width, true);
  headers.setInt32(22, height, true);
  headers.setUint16(26, 1, true); // planes
  headers.setUint16(28, 24, true); // bits of a pixel

  // The rows of a BMP go from the bottom up, and its pixels are blue, green and red.
  for (let row = 0, from = 0; row < height; row++) {
    let to = HEADERS + (height - 1 - row) * rowLength;
    for (let column = 0; column < width; column++, from += 4) {
      const opacity = pixels[from + 3] / 255;
      file[to++] = 255 - (255 - pixels[from + 2]) * opacity;
      file[to++] = 255 - (255 - pixels[from + 1]) * opacity;
      file[to++] = 255 - (255 - pixels[from]) * opacity;
    }
  }
  return file;
}
