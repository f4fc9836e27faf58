import type { View } from './fabric';

export const isDisplayed = ({ props }: View) => props.display !== 'none';
export const isModal = ({ name }: View) => name === 'RCTModalHostView';
export const isText = ({ name }: View) => /^RCT(Selectable)?Text$/.test(name);
export const isPicture = ({ name }: View) => name === 'RCTImageView';
export const isField = ({ name }: View) => name === 'AndroidTextInput';
/** A vertical scroller. */
export const isPage = ({ name }: View) => name === 'RCTScrollView';
export const isScroller = (view: View) => isPage(view) || view.name === 'AndroidHorizontalScrollView';

/** The characters that a text or a field shows, including those that screen readers skip. */
export const writtenText = ({ props, children }: View): string =>
  String(props.text || props.placeholder || children.map(writtenText).join(''));
