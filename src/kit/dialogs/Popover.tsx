import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PersianTextMediumComponent } from '../text/PersianText';
import { Text } from '../text/SizedText';
import { useScreen } from '../theme/screen';

type Place = `${'top' | 'bottom'}${'Left' | 'Center' | 'Right'}`;

interface PopoverProps {
  text: string;
  textSize?: number;
  textColor?: string;
  popoverBackgroundColor?: string;
  /** The edge on which the arrow sits, and where along it. */
  trienglePos: Place;
  top?: number;
  right?: number;
  /** It takes part in its parent's layout, instead of being placed by `top` and `right`. */
  isInFlow?: boolean;
  hidePopover?: boolean;
  /** Overrides `hidePopover`. */
  isActive?: boolean;
  /** Gets the size after every layout, for callers whose placement depends on it. */
  sizeGetter?: (size: { width: number; height: number }) => void;
}

function Bubble({
  popoverBackgroundColor: color,
  trienglePos,
  top,
  right,
  isInFlow,
  hidePopover = false,
  isActive = !hidePopover,
  sizeGetter,
  children,
}: PopoverProps & { children: ReactNode }) {
  const screen = useScreen();
  const pointsUp = trienglePos.startsWith('top');
  const along = styles[trienglePos.replace(/^top|^bottom/, '') as 'Left' | 'Right' | 'Center'];

  return (
    <View
      // While it is hidden, it takes no touches and is not read out.
      pointerEvents={isActive && !isInFlow ? 'auto' : 'none'}
      aria-hidden={!isActive}
      onLayout={({ nativeEvent: { layout } }) => sizeGetter?.({ width: layout.width, height: layout.height })}
      style={[!isInFlow && styles.popover, { top, right, opacity: isActive ? 1 : 0 }]}
    >
      <View
        style={[
          styles.bubble,
          { maxWidth: screen.width - 60, backgroundColor: color },
          pointsUp ? styles.underArrow : styles.overArrow,
        ]}
      >
        {children}
      </View>
      <View style={[styles.arrow, { borderBottomColor: color }, pointsUp ? styles.up : styles.down, along]} />
    </View>
  );
}

/** A hint in a speech bubble, laid over a page of the stack. */
export function PopoverComponent(props: PopoverProps) {
  return (
    <Bubble {...props}>
      <PersianTextMediumComponent style={{ fontSize: props.textSize, color: props.textColor, textAlign: 'center' }}>
        {props.text}
      </PersianTextMediumComponent>
    </Bubble>
  );
}

/** A hint in a speech bubble on the explore screens. */
export function Popover(props: PopoverProps) {
  return (
    <Bubble {...props}>
      <Text.Normal style={{ fontSize: props.textSize, color: props.textColor }}>{props.text}</Text.Normal>
    </Bubble>
  );
}

const styles = StyleSheet.create({
  popover: { position: 'absolute', zIndex: 999 },
  bubble: {
    borderRadius: 30,
    paddingHorizontal: 20,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  underArrow: { marginTop: 9 },
  overArrow: { marginBottom: 9 },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderBottomWidth: 10,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  Left: { left: 20 },
  Right: { right: 20 },
  Center: { left: '50%', marginLeft: -10 },
  up: { top: 0 },
  down: { bottom: 0, transform: [{ rotate: '180deg' }] },
});
