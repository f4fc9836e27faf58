import { type View, withDescendants } from './fabric';

/** A whole text, or a pattern in one. */
export type Text = string | RegExp;

export const matches = (text: string, wanted: Text) =>
  typeof wanted === 'string' ? text.trim() === wanted.trim() : wanted.test(text);

const isDisplayed = ({ props }: View) => props.display !== 'none';

export const topModal = (roots: View[]) =>
  withDescendants(roots, isDisplayed).findLast(({ name }) => name === 'RCTModalHostView');

/** The views that a user can see and reach: a modal covers all others. */
export function inSight(roots: View[]): View[] {
  const modal = topModal(roots);
  return withDescendants(modal ? [modal] : roots, isDisplayed);
}

const isSpoken = (view: View) => isDisplayed(view) && view.props.importantForAccessibility !== 'no-hide-descendants';

function textOf(view: View): string {
  if (view.name === 'RCTRawText') return String(view.props.text);
  const parts = view.children.filter(isSpoken).map(textOf).filter(Boolean);
  return parts.join(view.name.endsWith('Text') ? '' : ' ');
}

export const textsOf = (views: View[]) => views.filter(({ name }) => /^RCT(Selectable)?Text$/.test(name)).map(textOf);

export const roleOf = ({ name, props }: View) =>
  name === 'AndroidTextInput' ? 'textbox' : (props.role ?? props.accessibilityRole);

/** What a screen reader calls it. */
export const nameOf = (view: View) =>
  String(view.props.accessibilityLabel ?? view.props['aria-label'] ?? view.props.placeholder ?? textOf(view));

export const isEnabled = ({ props }: View) =>
  props.editable !== false && !(props.accessibilityState as { disabled?: boolean } | undefined)?.disabled;
