import { APPLICATION_ID, phoneDigits, webAddress } from './addresses';
import type { ReservedPage, Store } from './links';

export type { ReservedPage, Store };

const openedWith = typeof location === 'undefined' ? null : location.href;

/** Opens a page beside the app. False when the browser refused. */
async function openPage(address: string | null) {
  if (!address) return false;
  const page = window.open(address, '_blank');
  if (!page) return false;
  page.opener = null;
  return true;
}

/** Hands an address to the program that the visitor's system keeps for it, without leaving the page. */
async function handOver(scheme: 'tel' | 'sms', number: unknown) {
  const digits = phoneDigits(number);
  if (!digits) return false;
  const link = document.createElement('a');
  link.href = `${scheme}:${digits}`;
  link.click();
  return true;
}

export const openLink = (address: unknown): Promise<boolean> => openPage(webAddress(address));

/** A browser opens a window only during a press: this one stays blank until its address has come. */
export function reservePage(): ReservedPage {
  const page = window.open('', '_blank');
  return {
    async open(address) {
      const checked = webAddress(address);
      if (!page || page.closed) return openPage(checked);
      if (!checked) {
        page.close();
        return false;
      }
      page.location.replace(checked);
      page.opener = null;
      return true;
    },
    release: () => page?.close(),
  };
}

export const callNumber = (number: unknown): Promise<boolean> => handOver('tel', number);

export const sendMessage = (number: unknown): Promise<boolean> => handOver('sms', number);

/** The chat's web page: it starts the chat program where there is one, and says so where there is none. */
export async function openChat(number: unknown): Promise<boolean> {
  const digits = phoneDigits(number);
  return openPage(digits && `https://api.whatsapp.com/send?phone=${encodeURIComponent(digits)}`);
}

export const openStorePage = (store: Store = 'google_play'): Promise<boolean> =>
  openPage(
    store === 'bazaar'
      ? `https://cafebazaar.ir/app/${APPLICATION_ID}`
      : `https://play.google.com/store/apps/details?id=${APPLICATION_ID}`,
  );

/** The address that opened the page, when it names more than the page itself. */
export async function startingLink(): Promise<string | null> {
  return openedWith && new URL(openedWith).pathname !== '/' ? openedWith : null;
}

/** A browser opens every link as a page of its own. */
export const onOwnLink = (_follow: (link: string) => void) => () => {};

/** The page that it opened has been left: a browser that loads the app anew, as phones do for want of memory, is not to open it again. */
export function forgetStartingLink() {
  if (location.pathname !== '/') history.replaceState(history.state, '', '/');
}
