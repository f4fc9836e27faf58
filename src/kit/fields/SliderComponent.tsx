import type { StyleProp, ViewStyle } from 'react-native';
import { useScreen } from '../screen';
import { olderFrame } from './frame';
import { RangeSlider, type SliderProps, type SliderValues } from './RangeSlider';

export interface SliderComponentProps extends SliderProps {
  startValue?: number;
  endValue?: number;
  singleSlider?: boolean;
  /** 280 by default, and never wider than a small phone has room for. */
  sliderLength?: number;
  sliderContainerStyle?: StyleProp<ViewStyle>;
  sliderLabelContainerStyle?: StyleProp<ViewStyle>;
  titleText?: string;
  hasSwitch?: boolean;
  switchText?: string;
  switchIsActive?: boolean;
  onSwitchToggle?: (isActive: boolean) => void;
  /** When a thumb is released. */
  onValuesChangeFinish?: (values: SliderValues) => void;
}

/** The slider of the stack's pages, over a range or a single value. */
export function SliderComponent({
  startValue = 0,
  endValue = 0,
  singleSlider,
  sliderLength = 280,
  sliderContainerStyle,
  sliderLabelContainerStyle,
  titleText,
  hasSwitch,
  switchText,
  switchIsActive = false,
  onSwitchToggle,
  onValuesChangeFinish,
  ...slider
}: SliderComponentProps) {
  const { width } = useScreen();
  return (
    <RangeSlider
      {...slider}
      frame={{ ...olderFrame({ titleText, hasSwitch, switchText, onSwitchToggle }), isSwitchOn: switchIsActive }}
      startValue={startValue}
      endValue={endValue}
      isSingle={singleSlider}
      length={Math.min(sliderLength, width - 50)}
      style={sliderContainerStyle}
      labelStyle={sliderLabelContainerStyle}
      onFinish={onValuesChangeFinish}
    />
  );
}
