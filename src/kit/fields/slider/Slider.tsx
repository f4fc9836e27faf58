import { useScreen } from '../../theme/screen';
import { RangeSlider, type SliderProps, type SliderValues } from './RangeSlider';

interface ExploreSliderProps extends SliderProps {
  isSingleSlider?: boolean;
  sliderLength?: number;
  title?: string;
  /** When a thumb is released. */
  onChange?: (values: SliderValues) => void;
}

/** The slider of the explore pages, over a range or a single value. */
export function Slider({ isSingleSlider, sliderLength, onChange, ...slider }: ExploreSliderProps) {
  const { width } = useScreen();
  return (
    <RangeSlider
      {...slider}
      look="explore"
      isSingle={isSingleSlider}
      length={sliderLength ?? width - 50}
      onFinish={onChange}
    />
  );
}
