import { RangeSlider, type SliderProps, type SliderValues } from './RangeSlider';
import { useLongestTrack } from './useLongestTrack';

interface ExploreSliderProps extends SliderProps {
  isSingleSlider?: boolean;
  sliderLength?: number;
  title?: string;
  /** When a thumb is released. */
  onChange?: (values: SliderValues) => void;
}

/** The slider of the explore pages, over a range or a single value. */
export function Slider({ isSingleSlider, sliderLength, onChange, ...slider }: ExploreSliderProps) {
  const longest = useLongestTrack();
  return (
    <RangeSlider
      {...slider}
      look="explore"
      isSingle={isSingleSlider}
      length={sliderLength ?? longest}
      onFinish={onChange}
    />
  );
}
