import type { StyleProp, ViewStyle } from 'react-native';
import { RangeSlider, type SliderProps, type SliderValues } from './RangeSlider';
import { useLongestTrack } from './useLongestTrack';

interface SliderComponentProps extends SliderProps {
  singleSlider?: boolean;
  /** 280 by default, and never wider than a small phone has room for. */
  sliderLength?: number;
  sliderContainerStyle?: StyleProp<ViewStyle>;
  sliderLabelContainerStyle?: StyleProp<ViewStyle>;
  titleText?: string;
  /** When a thumb is released. */
  onValuesChangeFinish?: (values: SliderValues) => void;
}

/** The slider of the stack's pages, over a range or a single value. Its ends are 0 unless given. */
export function SliderComponent({
  startValue = 0,
  endValue = 0,
  singleSlider,
  sliderLength = 280,
  sliderContainerStyle,
  sliderLabelContainerStyle,
  titleText,
  onValuesChangeFinish,
  ...slider
}: SliderComponentProps) {
  const longest = useLongestTrack();
  return (
    <RangeSlider
      {...slider}
      look="stack"
      title={titleText}
      startValue={startValue}
      endValue={endValue}
      isSingle={singleSlider}
      length={Math.min(sliderLength, longest)}
      style={sliderContainerStyle}
      labelStyle={sliderLabelContainerStyle}
      onFinish={onValuesChangeFinish}
    />
  );
}
