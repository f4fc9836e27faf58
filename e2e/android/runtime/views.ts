import type { View } from './fabric';

export const isDisplayed = ({ props }: View) => props.display !== 'none';
export const isModal = ({ name }: View) => name === 'RCTModalHostView';
export const isText = ({ name }: View) => /^RCT(Selectable)?Text$/.test(name);
export const isField = ({ name }: View) => name === 'AndroidTextInput';
/** A scroller that goes up and down. */
export const isPage = ({ name }: View) => name === 'RCTScrollView';
export const isScroller = (view: View) => isPage(view) || view.name === 'AndroidHorizontalScrollView';

/** The letters that a text or a field draws, whether or not a screen reader speaks them. */
export const writtenText = ({ props, children }: View): string =>
  String(props.text || props.placeholder || children.map(writtenText).join(''));
