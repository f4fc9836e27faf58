import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PersianTextRegularComponent } from '../../text/PersianText';
import { colors } from '../../theme/colors';
import { FieldFrame } from '../FieldFrame';
import type { Look } from '../frame';
import { useOwnValue } from '../useOwnValue';
import { SliderTrack } from './SliderTrack';
import { optionsBetween, optionText, type Places, placeOf, samePlaces, type Thumb } from './sliderScale';

/** Both are values of the option list; a slider with one thumb has no `endValue`. */
export interface SliderValues {
  startValue: number;
  endValue?: number;
}

/** What the sliders of both designs take alike. */
export interface SliderProps {
  /** The values that can be chosen, ascending. Read once, when the slider is made, as are `min`, `max` and `step`. */
  optionsArray?: readonly number[];
  /** The first option by default. */
  startValue?: number | null;
  /** The last option by default. */
  endValue?: number | null;
  min?: number;
  max?: number;
  step?: number;
  snapped?: boolean;
  trackStyle?: StyleProp<ViewStyle>;
  /** The labels are abbreviated amounts. */
  isPrice?: boolean;
  /** Shown instead of the first option. */
  startValueText?: string;
  /** Shown instead of the last option. */
  endValueText?: string;
  hasSwitch?: boolean;
  switchText?: string;
  switchIsActive?: boolean;
  onSwitchToggle?: (isActive: boolean) => void;
  /** The name for screen readers when the slider has no title. */
  label?: string;
  /** Called for each option that a dragged thumb reaches, and with the initial values if the drag is cancelled. */
  onMoving?: (values: SliderValues) => void;
}

interface Props extends SliderProps {
  look: Look;
  title?: string;
  isSingle?: boolean;
  length: number;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<ViewStyle>;
  onFinish?: (values: SliderValues) => void;
}

export function RangeSlider(props: Props) {
  const { title = '', startValue, endValue, isSingle, length, isPrice = false, optionsArray, onFinish } = props;
  const [options] = useState(() => optionsArray ?? optionsBetween(props.min ?? 0, props.max ?? 100, props.step ?? 1));

  // An end of 0 is a choice ("up to 0 years"). Only a missing end means the last option.
  const fromParent: Places = {
    start: startValue == null ? 0 : placeOf(startValue, options),
    end: isSingle ? undefined : endValue == null ? options.length - 1 : placeOf(endValue, options),
  };
  const [held, hold] = useOwnValue(props, fromParent, 'differs', samePlaces);
  const [moving, setMoving] = useState<Places | null>(null);
  const places = moving ?? held;

  const valuesAt = ({ start, end }: Places): SliderValues => ({
    startValue: options[start],
    ...(end !== undefined && { endValue: options[end] }),
  });

  const move = (now: Places | null) => {
    setMoving(now);
    props.onMoving?.(valuesAt(now ?? held));
  };

  const finish = (now: Places) => {
    setMoving(null);
    hold(now);
    onFinish?.(valuesAt(now));
  };

  const textOf = (thumb: Thumb) => {
    const place = places[thumb];
    if (place === undefined) return '';
    const value = options[place];
    if (thumb === 'start' && props.startValueText && value === optionsArray?.[0]) return props.startValueText;
    if (thumb === 'end' && props.endValueText && value === optionsArray?.at(-1)) return props.endValueText;
    return optionText(value, isPrice);
  };

  const label = props.label ?? title;
  const labelOf = (thumb: Thumb) => (isSingle ? label : `${thumb === 'start' ? 'حداقل' : 'حداکثر'} ${label}`.trim());

  return (
    <FieldFrame
      look={props.look}
      title={title}
      hasSwitch={props.hasSwitch}
      switchLabel={props.switchText}
      isSwitchOn={props.switchIsActive ?? false}
      onSwitch={props.onSwitchToggle}
      style={props.style}
    >
      <View style={[styles.labels, { width: length }, props.labelStyle]}>
        <PersianTextRegularComponent style={styles.label}>{textOf('start')}</PersianTextRegularComponent>
        <PersianTextRegularComponent style={styles.label}>{textOf('end')}</PersianTextRegularComponent>
      </View>
      <SliderTrack
        options={options}
        places={places}
        length={length}
        snapped={props.snapped}
        trackStyle={props.trackStyle}
        labelOf={labelOf}
        textOf={textOf}
        onMove={move}
        onRelease={finish}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  labels: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'center' },
  label: { fontSize: 12, color: colors.dark },
});
