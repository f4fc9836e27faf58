import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Icon, type IconName } from '../pictures/icons';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { shadow } from '../theme/shadow';
import { Touchable, type TouchableProps } from './Touchable';

interface LabelledProps extends TouchableProps {
  text?: string;
  icon?: IconName;
  color?: string;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A round button that floats over a page, such as a map. */
function FAB({
  left,
  right,
  top,
  bottom,
  style,
  ...rest
}: TouchableProps & { left?: number; right?: number; top?: number; bottom?: number }) {
  return <Touchable {...rest} style={[styles.fab, { left, right, top, bottom }, style]} />;
}

/** The bar that closes a box: its parent's width, with the label as its child. */
function StoreAndContinue({ style, ...rest }: TouchableProps) {
  return <Touchable {...rest} style={[styles.storeAndContinue, style]} />;
}

/**
 * Covers the page around a dialog's box, and closes it when pressed. Render it after the box. Keyboards and screen
 * readers skip it, since the box has a button of its own to close it.
 */
function ModalOverlay({ style, ...rest }: TouchableProps) {
  return <Touchable accessible={false} aria-hidden tabIndex={-1} {...rest} style={[styles.overlay, style]} />;
}

function MenuButton({ text, icon, color, textStyle, iconStyle, style, children, ...rest }: LabelledProps) {
  return (
    <Touchable {...rest} style={[styles.menuButton, style]}>
      <Text.Normal color={color} textAlign="right" style={textStyle}>
        {text}
      </Text.Normal>
      {icon && <Icon.Small name={icon} style={iconStyle} />}
      {children}
    </Touchable>
  );
}

function BadgeButton({ text, icon, color, textStyle, iconStyle, style, children, ...rest }: LabelledProps) {
  return (
    <Touchable {...rest} style={[styles.badgeButton, style]}>
      <Text.Small color={color} style={textStyle}>
        {text}
      </Text.Small>
      {icon && <Icon.Normal name={icon} color={color} style={iconStyle} />}
      {children}
    </Touchable>
  );
}

interface IconButtonProps extends TouchableProps {
  iconName?: IconName;
  color?: string;
  children?: ReactNode;
}

/** A button that is only an icon. Icons other than `cancel` need an `aria-label`. */
function IconButton({ iconName = 'cancel', color = colors.dark, children, ...rest }: IconButtonProps) {
  return (
    <Touchable aria-label={iconName === 'cancel' ? 'بستن' : undefined} hitSlop={10} {...rest}>
      <Icon.ExtraLarge name={iconName} color={color} />
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  fab: {
    position: 'absolute',
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...shadow('0 2px 6px #0000002e'),
  },
  storeAndContinue: {
    height: 44,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: colors.blue,
  },
  overlay: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  menuButton: {
    height: 52,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderTopColor: colors.lightGray,
  },
  badgeButton: {
    height: 32,
    borderRadius: 16,
    paddingHorizontal: 12,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
  },
});

export const Button = { FAB, StoreAndContinue, ModalOverlay, MenuButton, BadgeButton, IconButton };
