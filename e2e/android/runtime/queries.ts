/*
 * Finds what a user or a screen reader gets from a tree of views. The roots are first narrowed to
 * the topmost modal, if one is open, and then to displayed views. Text, role and name are read
 * from a view's props, and the text of its children serves as a name only when no prop gives one.
 */
import { type View, withDescendants } from './fabric';
import { isDisplayed, isField, isModal, isText } from './views';

/** A whole text, or a pattern in one. */
export type Text = string | RegExp;

export const matches = (text: string, wanted: Text) =>
  typeof wanted === 'string' ? text.trim() === wanted.trim() : wanted.test(text);

/**
 * The last displayed modal in tree order counts as the top one.
 */
export const topModal = (roots: View[]) => withDescendants(roots, isDisplayed).findLast(isModal);

/** The views that a user can see and reach: a modal covers all others. */
export function inSight(roots: View[]): View[] {
  const modal = topModal(roots);
  return withDescendants(modal ? [modal] : roots, isDisplayed);
}

const isSpoken = (view: View) => isDisplayed(view) && view.props.importantForAccessibility !== 'no-hide-descendants';

function textOf(view: View): string {
  if (view.name === 'RCTRawText') return String(view.props.text);
  // Empty parts go first, so that joining leaves no double spaces.
  const parts = view.children.filter(isSpoken).map(textOf).filter(Boolean);
  // Parts of one text run on without a gap: "12" and "th" give "12th". Separate views are read as
  // separate words.
  return parts.join(view.name.endsWith('Text') ? '' : ' ');
}

export const textsOf = (views: View[]) => views.filter(isText).map(textOf);

export const roleOf = (view: View) => (isField(view) ? 'textbox' : (view.props.role ?? view.props.accessibilityRole));

const CONTROL_ROLES = ['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'slider', 'adjustable', 'textbox'];

export const isControl = (view: View) => CONTROL_ROLES.includes(String(roleOf(view)));

/** The accessible name of a view. */
export const nameOf = (view: View) =>
  String(view.props.accessibilityLabel ?? view.props['aria-label'] ?? view.props.placeholder ?? textOf(view));

export const isEnabled = ({ props }: View) =>
  props.editable !== false && !(props.accessibilityState as { disabled?: boolean } | undefined)?.disabled;
