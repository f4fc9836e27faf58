import type { StyleProp, TextStyle } from 'react-native';

/** The two designs of the kit: the pages of the stack, and the explore tab with all that is newer. */
export type Look = 'stack' | 'explore';

export interface Frame {
  look: Look;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  isRequired?: boolean;
  hasSwitch?: boolean;
  switchLabel?: string;
  /** Without it the switch is off at first, and only the user changes it. */
  isSwitchOn?: boolean;
  onSwitch?: (isOn: boolean) => void;
}

export interface StackFrameProps {
  titleText?: string;
  titleStyle?: StyleProp<TextStyle>;
  isRequired?: boolean;
  hasSwitch?: boolean;
  switchText?: string;
  onSwitchToggle?: (isActive: boolean) => void;
}

export interface ExploreFrameProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  isRequired?: boolean;
  hasSwitch?: boolean;
  switchTitle?: string;
  onToggleSwitch?: (isActive: boolean) => void;
}

export const stackFrame = (props: StackFrameProps): Frame => ({
  look: 'stack',
  title: props.titleText,
  titleStyle: props.titleStyle,
  isRequired: props.isRequired,
  hasSwitch: props.hasSwitch,
  switchLabel: props.switchText,
  onSwitch: props.onSwitchToggle,
});

export const exploreFrame = (props: ExploreFrameProps): Frame => ({
  look: 'explore',
  title: props.title,
  titleStyle: props.titleStyle,
  isRequired: props.isRequired,
  hasSwitch: props.hasSwitch,
  switchLabel: props.switchTitle,
  onSwitch: props.onToggleSwitch,
});
