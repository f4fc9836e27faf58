/*
 * Tests both sliders through the keyboard and the ARIA values of their thumbs. The helpers query
 * the page at each call, so they also give the state after a key or a new render. Covered are the
 * starting values, the limits between thumbs, the reports and the labels.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { Slider } from './Slider';
import { SliderComponent } from './SliderComponent';

/**
 * Unevenly spaced, so that an option can't be mistaken for its position: 5 is at position 3.
 */
const ages = [0, 1, 2, 5, 10, 30];
const thumbs = () => screen.getAllByRole('slider');
const shown = () => thumbs().map((thumb) => Number(thumb.getAttribute('aria-valuenow')));
const texts = () => thumbs().map((thumb) => thumb.getAttribute('aria-valuetext'));

// A missing or null end takes the first or last option, but 0 is a real value. Others go to the
// nearest option: 4 is 1 away from 5 and 2 away from 2, and 11 becomes 10. Values outside the list
// end at its limits.
describe('the ends of an explore slider', () => {
  it.each([
    ['absent', undefined, undefined, [0, 30]],
    ['null', null, null, [0, 30]],
    ['an end of 0', 0, 0, [0, 0]],
    ['values between the options', 4, 11, [5, 10]],
    ['values beyond them', -3, 99, [0, 30]],
  ])('%s', (_, startValue, endValue, expected) => {
    render(<Slider optionsArray={ages} startValue={startValue} endValue={endValue} />);
    expect(shown()).toEqual(expected);
  });
});

// The high thumb steps from 5 to 10. End then takes the low thumb only as far as 10, where
// ArrowRight can't move it but is still reported, and Home returns it to 0.
it('reports options, never beyond the other thumb', () => {
  const onChange = vi.fn();
  render(<Slider optionsArray={ages} startValue={2} endValue={5} onChange={onChange} />);
  const [low, high] = thumbs();
  fireEvent.keyDown(high, { key: 'ArrowRight' });
  fireEvent.keyDown(low, { key: 'End' });
  fireEvent.keyDown(low, { key: 'ArrowRight' });
  fireEvent.keyDown(low, { key: 'Home' });
  expect(onChange.mock.calls.map(([values]) => values)).toEqual([
    { startValue: 2, endValue: 10 },
    { startValue: 10, endValue: 10 },
    { startValue: 10, endValue: 10 },
    { startValue: 0, endValue: 10 },
  ]);
});

// One step from 2 leads to the next option, 5, and is reported as finished once.
it('reports no end value with a single thumb', () => {
  const onFinish = vi.fn();
  render(<SliderComponent optionsArray={ages} startValue={2} singleSlider onValuesChangeFinish={onFinish} />);
  fireEvent.keyDown(thumbs()[0], { key: 'ArrowRight' });
  expect(onFinish.mock.calls).toEqual([[{ startValue: 5 }]]);
});

// The new values 1 and 10 are options of the first list only. Showing them unchanged proves that
// the second list, [0, 100], isn't used.
it('takes new values from its parent, but no other list of options', () => {
  const { rerender } = render(<SliderComponent optionsArray={ages} startValue={1} endValue={5} />);
  fireEvent.keyDown(thumbs()[0], { key: 'ArrowRight' });
  expect(shown()).toEqual([2, 5]);
  rerender(<SliderComponent optionsArray={[0, 100]} startValue={1} endValue={10} />);
  expect(shown()).toEqual([1, 10]);
});

describe('the labels', () => {
  const prices = [0, 1_500_000, 3_000_000];
  // Texts for the two extremes; any other option keeps its number.
  const ends = { startValueText: 'از صفر', endValueText: 'نامحدود' };

  // The middle price, 1,500,000, serves as the option that is neither first nor last. The space
  // after the abbreviated unit is part of the expected text.
  it.each([
    ['abbreviate prices, with a decimal', { isPrice: true }, 1_500_000, 1_500_000, ['1.5 میلیون ', '1.5 میلیون ']],
    ['group other numbers', {}, 1_500_000, 3_000_000, ['1,500,000', '3,000,000']],
    ['have texts for the first and the last option', ends, 0, 3_000_000, ['از صفر', 'نامحدود']],
    ['have numbers for the options between them', ends, 1_500_000, 1_500_000, ['1,500,000', '1,500,000']],
  ])('%s', (_, props, startValue, endValue, expected) => {
    render(<SliderComponent {...props} optionsArray={prices} startValue={startValue} endValue={endValue} />);
    expect(texts()).toEqual(expected);
  });

  // Here 10 and 20 are the limits of the range, yet the texts for the ends aren't used, because
  // those belong to a list of options.
  it('have numbers at both ends too when there is no list of options', () => {
    render(<SliderComponent {...ends} min={10} max={20} step={5} startValue={10} endValue={20} />);
    expect(texts()).toEqual(['10', '20']);
  });
});
