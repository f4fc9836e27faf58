import { Linking } from 'react-native';
import { APPLICATION_ID, phoneDigits, webAddress } from './addresses';

export type Store = 'google_play' | 'bazaar';

let lastOpened: string | null = null;

/** Every opener returns whether something opened. */
async function open(address: string | null) {
  if (!address) return false;
  lastOpened = address;
  try {
    await Linking.openURL(address);
    return true;
  } catch (error) {
    console.warn('Opening an address failed', String(error));
    return false;
  }
}

const openFor = (start: string, number: unknown) => {
  const digits = phoneDigits(number);
  return open(digits && start + digits);
};

/** Opens a web page outside the app. */
export const openLink = (address: unknown): Promise<boolean> => open(webAddress(address));

export interface ReservedPage {
  open: (address: unknown) => Promise<boolean>;
  /** No address has come: nothing is to open. */
  release: () => void;
}

/** Call it at the press, for a page whose address the server has yet to tell. A phone may open one at any time. */
export const reservePage = (): ReservedPage => ({ open: openLink, release: () => {} });

/** Opens the dialler with the number filled in; the call itself is the user's to start. */
export const callNumber = (number: unknown): Promise<boolean> => openFor('tel:', number);

export const sendMessage = (number: unknown): Promise<boolean> => openFor('sms:', number);

export const openChat = (number: unknown): Promise<boolean> => openFor('whatsapp://send?phone=', number);

export const openStorePage = (store: Store = 'google_play'): Promise<boolean> =>
  open(
    store === 'bazaar'
      ? `bazaar://details?id=${APPLICATION_ID}`
      : `https://play.google.com/store/apps/details?id=${APPLICATION_ID}`,
  );

/** The link that started the app, if one did. */
export const startingLink = (): Promise<string | null> => Linking.getInitialURL();

/** Android hands a link that the app opens back to it, when it is one of the site's that the app answers to. */
export function onOwnLink(follow: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (url !== lastOpened) return;
    lastOpened = null;
    follow(url);
  });
  return () => subscription.remove();
}

/** The page that it opened has been left. The next start of the app is a new one anyway. */
export const forgetStartingLink = () => {};
