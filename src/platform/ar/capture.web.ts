import type { View } from 'react-native';

// A browser can't make a picture of an element. html2canvas, which view-shot uses here, lays out a copy of the whole
// page for each picture, and without the fonts that were loaded by script. So this code draws the parts of a card
// itself: boxes, borders, pictures and centred single lines of text.

/** Pixels per point, since near cards are shown larger than they were laid out. */
const DENSITY = 3;

type Painter = CanvasRenderingContext2D;

/** Each border is a trapezoid, as in CSS. So a box that consists only of borders becomes a triangle. */
function paintBorders(painter: Painter, { left, top, right, bottom }: DOMRect, style: CSSStyleDeclaration) {
  const sides = ['Top', 'Right', 'Bottom', 'Left'] as const;
  const [t, r, b, l] = sides.map((side) => Number.parseFloat(style[`border${side}Width`]));
  const outer = [`${left} ${top}`, `${right} ${top}`, `${right} ${bottom}`, `${left} ${bottom}`];
  const inner = [
    `${left + l} ${top + t}`,
    `${right - r} ${top + t}`,
    `${right - r} ${bottom - b}`,
    `${left + l} ${bottom - b}`,
  ];
  sides.forEach((side, from) => {
    const to = (from + 1) % 4;
    painter.fillStyle = style[`border${side}Color`];
    painter.fill(new Path2D(`M${outer[from]} L${outer[to]} L${inner[to]} L${inner[from]}Z`));
  });
}

/** Covers the box with a picture. It is left out if its server doesn't allow its use on other sites. */
async function paintPicture(painter: Painter, box: DOMRect, address: string) {
  const picture = Object.assign(new Image(), { crossOrigin: 'anonymous', src: address });
  try {
    await picture.decode();
  } catch {
    return;
  }
  const scale = Math.max(box.width / picture.width, box.height / picture.height);
  const [width, height] = [picture.width * scale, picture.height * scale];
  painter.drawImage(picture, box.x + (box.width - width) / 2, box.y + (box.height - height) / 2, width, height);
}

function paintText(painter: Painter, box: DOMRect, style: CSSStyleDeclaration, text: string) {
  painter.font = `${style.fontWeight} ${style.fontSize} ${style.fontFamily}`;
  painter.direction = style.direction as CanvasDirection;
  painter.textAlign = 'center';
  painter.fillStyle = style.color;
  let line = text;
  for (let kept = text.length - 1; kept > 0 && painter.measureText(line).width > box.width + 1; kept--) {
    line = `${text.slice(0, kept)}…`;
  }
  const { fontBoundingBoxAscent: ascent, fontBoundingBoxDescent: descent } = painter.measureText(line);
  painter.fillText(line, box.x + box.width / 2, box.y + (box.height + ascent - descent) / 2);
}

async function paint(painter: Painter, element: Element) {
  const box = element.getBoundingClientRect();
  const style = getComputedStyle(element);
  const outline = new Path2D();
  outline.roundRect(box.x, box.y, box.width, box.height, Number.parseFloat(style.borderTopLeftRadius));
  painter.save();
  painter.fillStyle = style.backgroundColor;
  painter.fill(outline);
  if (style.overflow === 'hidden') painter.clip(outline);
  paintBorders(painter, box, style);
  const picture = style.backgroundImage.match(/^url\("(.+)"\)$/)?.[1];
  if (picture) await paintPicture(painter, box, picture);
  const text = element.childElementCount ? '' : element.textContent.trim();
  if (text) paintText(painter, box, style, text);
  for (const child of element.children) await paint(painter, child);
  painter.restore();
}

export async function captureView(view: View): Promise<string> {
  await document.fonts.ready;
  const element = view as unknown as HTMLElement;
  const { x, y, width, height } = element.getBoundingClientRect();
  if (!width || !height) throw new Error('A view without a size cannot be captured');
  const canvas = Object.assign(document.createElement('canvas'), { width: width * DENSITY, height: height * DENSITY });
  // In memory instead of on the graphics card, since it is read back immediately.
  const painter = canvas.getContext('2d', { willReadFrequently: true })!;
  painter.scale(DENSITY, DENSITY);
  painter.translate(-x, -y);
  await paint(painter, element);
  return canvas.toDataURL('image/png');
}
