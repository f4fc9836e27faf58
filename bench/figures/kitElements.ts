/*
 * Lets the bare page time both sets of elements in one visit, and divides the kit's median by the
 * framework's.
 */
import { phone } from '../../e2e/phone';
import { type Figure, median } from '../bench';

export const figure: Figure = {
  name: 'rendering 300 texts, icons and pictures of the kit, beside the bare elements',
  unit: 'times',
  limit: 1.3,
  async measure({ browser, bare }) {
    const context = await browser.newContext(phone);
    try {
      const page = await context.newPage();
      await page.goto(bare);
      // The text is rendered once the fonts have loaded, so their loading does not fall into the
      // first round.
      await page.locator('#root [dir]').waitFor();
      const rounds = await page.evaluate<[number, number][]>('measureElements()');
      const kit = median(rounds.map(([time]) => time));
      const framework = median(rounds.map(([, time]) => time));
      return { value: kit / framework, detail: `${kit.toFixed(1)} ms beside ${framework.toFixed(1)} ms` };
    } finally {
      await context.close();
    }
  },
};
