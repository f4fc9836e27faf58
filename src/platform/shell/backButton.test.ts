// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { onBackButton } from './backButton';

/** What the browser does for its back button. */
async function goBack() {
  const gone = new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }));
  history.back();
  await gone;
}

test('the newest handler is asked first, and the page is left when nobody deals with the press', async () => {
  const asked: string[] = [];
  let open = true;
  const forgetScreen = onBackButton(() => {
    asked.push('screen');
    return false;
  });
  const forgetDialog = onBackButton(() => {
    asked.push('dialog');
    return open;
  });

  await goBack();
  await goBack();
  expect(asked).toEqual(['dialog', 'dialog']);

  const leave = vi.spyOn(history, 'back');
  open = false;
  await goBack();
  expect(asked.slice(2)).toEqual(['dialog', 'screen']);
  expect(leave).toHaveBeenCalledTimes(2);

  forgetDialog();
  forgetScreen();
});
