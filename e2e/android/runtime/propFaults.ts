import type { Device } from './device';
import type { View } from './fabric';
import { holdsChildren } from './flattening';
import { isField, isScroller, isText, writtenText } from './views';

const PERSIAN = /[\u0600-\u06ff]/;
const FIRST_WITH_SHADOWS = 28;

/** Android aligns a whole text like its first part. */
function alignmentOf({ props, children: [first] }: View): unknown {
  return (first && alignmentOf(first)) ?? props.textAlign;
}

/** A field converts the first three, but also keeps them. The last has no effect, but a text shows the error too. */
const KEPT_BY_FIELDS = ['aria-label', 'aria-labelledby', 'aria-hidden', 'aria-invalid'];

/** React Native's components remove the `aria-*` props that they convert for Android. The others have no effect. */
const hasIgnoredAria = (view: View) =>
  Object.entries(view.fiber.memoizedProps ?? {}).some(
    ([prop, value]) =>
      prop.startsWith('aria-') && value !== undefined && !(isField(view) && KEPT_BY_FIELDS.includes(prop)),
  );

const isLive = ({ accessibilityLiveRegion: region }: View['props']) => Boolean(region) && region !== 'none';

/** Faults that show only on Android, not in a browser. */
const rules: [fault: string, applies: (view: View, device: Device) => unknown][] = [
  [
    "grows with the phone's font size without a limit",
    (view) =>
      (isText(view) || isField(view)) && view.props.allowFontScaling !== false && !view.props.maxFontSizeMultiplier,
  ],
  ['begins its lines at the left', (view) => isText(view) && PERSIAN.test(writtenText(view)) && !view.props.textAlign],
  ['is aligned as its first part says', (view) => isText(view) && alignmentOf(view) !== view.props.textAlign],
  [
    'swallows a tap while the keyboard is open',
    (view) => isScroller(view) && view.fiber.memoizedProps?.keyboardShouldPersistTaps !== 'handled',
  ],
  ['has an aria prop that Android ignores', hasIgnoredAria],
  ['is an announcement only to a browser', ({ props }) => /^(alert|status)$/.test(`${props.role}`) && !isLive(props)],
  ['is flattened, and announces nothing', (view) => isLive(view.props) && !isText(view) && !holdsChildren(view)],
  [
    'has a shadow for its edge, which this Android does not draw',
    ({ props }, { apiLevel }) =>
      apiLevel < FIRST_WITH_SHADOWS && (props.boxShadow as unknown[] | undefined)?.length && props.boxShadow !== 'none',
  ],
];

/** The faults in the props of a view. */
export const propFaults = (view: View, device: Device): string[] =>
  rules
    .filter(([, applies]) => applies(view, device))
    .map(([fault]) => `The ${view.name} "${writtenText(view).slice(0, 40)}" ${fault}.`);
