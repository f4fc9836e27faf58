/*
 * Translates React Native props into Yoga nodes, and estimates the size of content that Yoga can't
 * measure. A table of setters, built once, maps each style name to the Yoga call for it, and
 * setStyle looks up every prop there. Texts, fields and spinners get a measure function instead,
 * which works from the number of characters and not from real fonts. The nodes share one config,
 * so they round and behave alike.
 */
import Yoga, { Edge, Errata, Gutter, MeasureMode, type Node } from 'yoga-layout';
import { DENSITY, type Size } from './device';
import type { View } from './fabric';
import { isField, isText, writtenText } from './views';

type Props = View['props'];

const config = Yoga.Config.create();
// As React Native sets it up.
config.setErrata(Errata.All);
// Yoga rounds its results to whole pixels of the screen at this density.
config.setPointScaleFactor(DENSITY);

export const createNode = () => Yoga.Node.create(config);

const LENGTHS = [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'aspectRatio'],
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis'],
];

/** The styles that take a keyword, each with the prefix of Yoga's constants for it. */
const KEYWORDS = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  direction: 'DIRECTION',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
};

const SIDES = ['Top', 'Right', 'Bottom', 'Left', 'Start', 'End'] as const;
const EDGES = ['All', 'Horizontal', 'Vertical', ...SIDES] as const;

const capitalised = (word: string) => word[0].toUpperCase() + word.slice(1);

/**
 * Finds the number of a keyword by its constant's name: 'space-between' with the prefix JUSTIFY
 * becomes JUSTIFY_SPACE_BETWEEN, and 'nowrap' becomes WRAP_NO_WRAP. An unknown keyword throws,
 * rather than silently giving a wrong layout.
 */
function constant(prefix: string, keyword: unknown) {
  const name = `${prefix}_${String(keyword).replace('nowrap', 'no-wrap').replaceAll('-', '_').toUpperCase()}`;
  if (!(name in Yoga)) throw new Error(`Yoga has no ${name}.`);
  return Reflect.get(Yoga, name);
}

/**
 * With `never`, setters for numbers, percentages and keywords all fit in one map. Callers have to
 * cast the value.
 */
type Setter = (node: Node, value: never) => void;

const setterOf = (style: string) => `set${capitalised(style)}` as 'setFlex';

const setters = new Map<string, Setter>([
  ...LENGTHS.map((style): [string, Setter] => [style, (node, value) => node[setterOf(style)](value)]),
  ...Object.entries(KEYWORDS).map(([style, prefix]): [string, Setter] => [
    style,
    (node, value) => node[setterOf(style)](constant(prefix, value)),
  ]),
  ...SIDES.map((side): [string, Setter] => [side.toLowerCase(), (node, value) => node.setPosition(Edge[side], value)]),
  ...EDGES.flatMap((edge): [string, Setter][] => {
    // The edge All gives the plain names, such as `margin` and `borderWidth`; Top gives
    // `marginTop` and `borderTopWidth`.
    const name = edge === 'All' ? '' : edge;
    return [
      [`margin${name}`, (node, value) => node.setMargin(Edge[edge], value)],
      [`padding${name}`, (node, value) => node.setPadding(Edge[edge], value)],
      [`border${name}Width`, (node, value) => node.setBorder(Edge[edge], value)],
    ];
  }),
  ['inset', (node, value) => node.setPosition(Edge.All, value)],
  ['position', (node, value) => node.setPositionType(constant('POSITION_TYPE', value))],
  ['gap', (node, value) => node.setGap(Gutter.All, value)],
  ['rowGap', (node, value) => node.setGap(Gutter.Row, value)],
  ['columnGap', (node, value) => node.setGap(Gutter.Column, value)],
]);

/** Replaces all styles of a node. Its layout is calculated again only if that changes something. */
export function setStyle(node: Node, props: Props) {
  // Starting from a fresh node resets styles that are no longer among the props. It must be freed
  // by hand, because Yoga's nodes live outside the garbage collector's reach.
  const styled = createNode();
  // Props that aren't in the table, such as colours, don't affect the layout and are skipped.
  for (const [name, value] of Object.entries(props)) if (value != null) setters.get(name)?.(styled, value as never);
  node.copyStyle(styled);
  styled.free();
}

/** Icons are characters of Unicode's private use area. */
const ICONS = /^[\uE000-\uF8FF]+$/;

const mostLinesOf = (view: View) =>
  isField(view) && !view.props.multiline ? 1 : Number(view.props.numberOfLines) || Number.POSITIVE_INFINITY;

/** An estimate: a Persian letter is less than half as wide as the font size, and an icon is square. */
export function textSize(view: View, room: number, fontScale: number, mostLines = mostLinesOf(view)): Size {
  const props = view.props as Partial<Record<'fontSize' | 'lineHeight' | 'maxFontSizeMultiplier', number>>;
  const { maxFontSizeMultiplier = fontScale } = props;
  const { allowFontScaling } = view.props;
  const lineScale = allowFontScaling === false ? 1 : fontScale;
  const fontSize = (props.fontSize ?? 14) * Math.min(lineScale, maxFontSizeMultiplier);
  const lineHeight = props.lineHeight && props.lineHeight * lineScale;
  const text = writtenText(view);
  const [letter, line] = ICONS.test(text) ? [1, 1] : [0.45, 1.6];
  const widths = text.split('\n').map((paragraph) => paragraph.length * letter * fontSize);
  // Each paragraph takes at least one line, even an empty one. For example, 40 letters at size 14
  // are 40 × 0.45 × 14 = 252 wide; in a room of 100 that makes 3 lines, 67.2 high without a set
  // line height. The 0.01 keeps a text that just fits from wrapping through a rounding error.
  const lines = widths.reduce((sum, width) => sum + Math.max(1, Math.ceil(width / Math.max(room, 1) - 0.01)), 0);
  return {
    width: Math.min(room, Math.max(...widths)),
    height: Math.min(lines, mostLines) * (lineHeight ?? line * fontSize),
  };
}

/** The views that Android measures by their content. Yoga doesn't get their children. */
export const measuresItself = (view: View) => isText(view) || isField(view) || view.name === 'AndroidProgressBar';

export function setMeasure(node: Node, view: View, fontScale: number) {
  // In the undefined mode Yoga sets no limit and the room is no usable number, so an endless room
  // keeps each paragraph on one line.
  node.setMeasureFunc((room, mode) =>
    view.name === 'AndroidProgressBar'
      ? { width: 48, height: 48 }
      : textSize(view, mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : room, fontScale),
  );
  // A changed text may leave the styles equal, so the node must be told to measure again. Yoga
  // accepts this only from a node with a measure function, hence the order.
  node.markDirty();
}
