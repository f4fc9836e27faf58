/*
 * Connects a range field to the slider of its look. The range and the optional switch come from
 * the store, and what the slider reports passes through `checkSlidersData`, which makes it the
 * `min` and `max` that `field.change` takes.
 */
import { checkSlidersData } from '../../rules/records';
import type { SliderValues } from '../fields/slider/RangeSlider';
import { Slider } from '../fields/slider/Slider';
import { SliderComponent } from '../fields/slider/SliderComponent';
import { useScreen } from '../theme/screen';
import { useChanges, useFieldSwitch, useFieldValue } from './binding';
import type { RangeField, RowProps } from './types';

export function RangeRow<Values>({ field, look, select }: RowProps<Values, RangeField<Values>>) {
  const { title, options, isPrice, endValueText } = field;
  const { width } = useScreen();
  const apply = useChanges();
  const { min, max } = useFieldValue(select, field.range);
  const fieldSwitch = useFieldSwitch(select, field.switch);

  // Relies on options in ascending order: [0, 50, 100] gives the ends 0 and 100.
  const ends = { min: options[0], max: options[options.length - 1] };
  // When the slider reports no `endValue`, the top of the scale stands in for it.
  const change = ({ startValue, endValue = ends.max }: SliderValues) =>
    apply(field.change(checkSlidersData({ startValue, endValue }, ends)));
  const slider = {
    optionsArray: options,
    isPrice,
    endValueText,
    startValue: min,
    endValue: max,
    hasSwitch: !!fieldSwitch,
    switchText: fieldSwitch?.label,
    switchIsActive: fieldSwitch?.isOn,
    onSwitchToggle: fieldSwitch?.toggle,
  };

  return look === 'explore' ? (
    <Slider {...slider} title={title} onChange={change} />
  ) : (
    <SliderComponent {...slider} titleText={title} sliderLength={width} onValuesChangeFinish={change} />
  );
}
