/**
 * What counts as a double tap must not depend on the machine: a second passes before every click but the second of a
 * double one. It also runs in Chromium's page, so it uses nothing from outside.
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
