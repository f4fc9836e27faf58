import { APPLICATION_ID, chatDigits, phoneDigits, webAddress } from './addresses';
import type { ReservedPage, Store } from './links';

export type { ReservedPage, Store };

const openedWith = typeof location === 'undefined' ? null : location.href;

/** Opens a page in another tab. Returns false if the browser has blocked it. */
async function openPage(address: string | null) {
  if (!address) return false;
  const page = window.open(address, '_blank');
  if (!page) return false;
  page.opener = null;
  return true;
}

/** Opens a `tel:` or `sms:` address in the program for it, without leaving the page. */
async function handOver(scheme: 'tel' | 'sms', number: unknown) {
  const digits = phoneDigits(number);
  if (!digits) return false;
  const link = document.createElement('a');
  link.href = `${scheme}:${digits}`;
  link.click();
  return true;
}

export const openLink = (address: unknown): Promise<boolean> => openPage(webAddress(address));

/** A browser opens windows only during a press. So this opens an empty one, which gets its address later. */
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

/** Opens the chat's web page. It starts the chat program, or says that there is none. */
export async function openChat(number: unknown): Promise<boolean> {
  const digits = chatDigits(number);
  return openPage(digits && `https://api.whatsapp.com/send?phone=${encodeURIComponent(digits)}`);
}

export const openStorePage = (store: Store = 'google_play'): Promise<boolean> =>
  openPage(
    store === 'bazaar'
      ? `https://cafebazaar.ir/app/${APPLICATION_ID}`
      : `https://play.google.com/store/apps/details?id=${APPLICATION_ID}`,
  );

/** The address with which the page was opened, if it has a path. */
export async function startingLink(): Promise<string | null> {
  return openedWith && new URL(openedWith).pathname !== '/' ? openedWith : null;
}

/** Does nothing: a browser opens every link as a new page. */
export const onOwnLink = (_follow: (link: string) => void) => () => {};

/** Removes the path of the link. Otherwise a reload, as on phones with little memory, would open its page again. */
export function forgetStartingLink() {
  if (location.pathname !== '/') history.replaceState(history.state, '', '/');
}
