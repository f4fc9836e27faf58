/*
 * Renders the banner card and the card picture in a simulated page and checks what a press opens,
 * when no card is drawn and what replaces a picture that fails. The browser functions involved are
 * stubbed, so a test decides itself what loads or opens.
 */
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import type { Banner } from '../../advertisement/types';
import { BannerCardComponent } from './BannerCardComponent';
import { CardPictureComponent } from './CardPictureComponent';

// Stubs sit on the global object, so a later test would still get them without this reset.
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

const banner = (link: string, files: unknown[] = [{ path: 'banner.jpg' }]) => ({ link, files }) as Banner;

test.each([
  ['https://example.com/offer', 1],
  ['javascript:alert(1)', 0],
])('a press on a banner to %s opens %i pages', (link, pages) => {
  const open = vi.fn();
  vi.stubGlobal('open', open);
  render(<BannerCardComponent banner={banner(link)} />);
  fireEvent.click(screen.getByRole('link'));
  expect(open).toHaveBeenCalledTimes(pages);
});

// `test.each` spreads a row into arguments, hence the extra brackets: the row `[[null]]` passes
// `[null]` as `files`.
test.each([[[]], [[null]]])('a banner with the files %j is no card', (files) => {
  const { container } = render(<BannerCardComponent banner={banner('https://example.com', files)} />);
  expect(container.childElementCount).toBe(0);
});

// The stub answers from a timer, which leaves a moment in which the progress bar can be seen.
test('a picture that does not load is replaced by the placeholder', async () => {
  class Unreachable {
    onerror?: () => void;
    onload?: () => void;
    set src(address: string) {
      // The placeholder is part of the app, and always there.
      setTimeout(() => (address.includes('home.jpg') ? this.onerror?.() : this.onload?.()));
    }
  }
  vi.stubGlobal('Image', Unreachable);
  const { container } = render(<CardPictureComponent mainPicture={{ path: 'home.jpg' }} />);
  expect(screen.queryByRole('progressbar')).not.toBeNull();
  await waitFor(() => expect(container.innerHTML).toContain('no-image'));
  expect(screen.queryByRole('progressbar')).toBeNull();
});
