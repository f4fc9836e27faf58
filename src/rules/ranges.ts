/** The values on which the thumbs of the sliders stop: runs of equal steps, each beginning where the last one ended. */
const runs = (...steps: [step: number, end: number][]): number[] =>
  steps.reduce(
    (values, [step, end]) => {
      for (let value = values[values.length - 1] + step; value <= end; value += step) values.push(value);
      return values;
    },
    [0],
  );

const thousand = 1e3;
const million = 1e6;
const billion = 1e9;

/** Square metres. */
export const areas = runs([1, 10], [5, 100], [50, thousand], [thousand, 10 * thousand], [5 * thousand, 100 * thousand]);

/** Toman. */
export const prices = runs(
  [million, million],
  [9 * million, 10 * million],
  [10 * million, 100 * million],
  [25 * million, billion],
  [100 * million, 2 * billion],
  [500 * million, 10 * billion],
  [10 * billion, 100 * billion],
  [100 * billion, 500 * billion],
);
export const mortgages = prices.filter((price) => price <= 100 * billion);

/** Toman a month. */
export const rents = runs(
  [million / 10, 5 * million],
  [million, 10 * million],
  [10 * million, 100 * million],
  [100 * million, billion],
);

export const ages = runs([1, 30]);
