/**
 * Stamps each click one second later than the last, and the second click of a double tap at the same time as the first.
 * So double taps don't depend on the machine's speed. The function also runs in Chromium's page, so it must use nothing
 * from outside itself.
 */
export function stampClicks() {
  let timeStamp = 1;
  window.addEventListener(
    'click',
    (click) => {
      if (click.detail < 2) timeStamp += 1000;
      Object.defineProperty(click, 'timeStamp', { value: timeStamp });
    },
    true,
  );
}
