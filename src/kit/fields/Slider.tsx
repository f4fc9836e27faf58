import { useScreen } from '../screen';
import { exploreFrame } from './frame';
import { RangeSlider, type SliderProps, type SliderValues } from './RangeSlider';

export interface ExploreSliderProps extends SliderProps {
  /** Absent, the first option. */
  startValue?: number | null;
  /** Absent, the last option. */
  endValue?: number | null;
  isSingleSlider?: boolean;
  sliderLength?: number;
  title?: string;
  hasSwitch?: boolean;
  switchText?: string;
  switchIsActive?: boolean;
  onSwitchToggle?: (isActive: boolean) => void;
  /** When a thumb is released. */
  onChange?: (values: SliderValues) => void;
}

/** The slider of the explore pages, over a range or a single value. */
export function Slider({
  isSingleSlider,
  sliderLength,
  title,
  hasSwitch,
  switchText,
  switchIsActive = false,
  onSwitchToggle,
  onChange,
  ...slider
}: ExploreSliderProps) {
  const { width } = useScreen();
  const frame = exploreFrame({ title, hasSwitch, switchTitle: switchText, onToggleSwitch: onSwitchToggle });
  return (
    <RangeSlider
      {...slider}
      frame={{ ...frame, isSwitchOn: switchIsActive }}
      isSingle={isSingleSlider}
      length={sliderLength ?? width - 50}
      onFinish={onChange}
    />
  );
}
