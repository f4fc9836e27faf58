import { Linking } from 'react-native';
import { APPLICATION_ID, chatDigits, phoneDigits, webAddress } from './addresses';

export type Store = 'google_play' | 'bazaar';

let lastOpened: string | null = null;

/** Like all functions here that open something, it returns whether that succeeded. */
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
  /** Call it if there is no address to open. */
  release: () => void;
}

/** Call it during a press, for a page whose address comes from the server later. Only browsers need this. */
export const reservePage = (): ReservedPage => ({ open: openLink, release: () => {} });

/** Opens the dialler with the number filled in. The user starts the call. */
export const callNumber = (number: unknown): Promise<boolean> => openFor('tel:', number);

export const sendMessage = (number: unknown): Promise<boolean> => openFor('sms:', number);

export const openChat = (number: unknown): Promise<boolean> => openFor('whatsapp://send?phone=', chatDigits(number));

export const openStorePage = (store: Store = 'google_play'): Promise<boolean> =>
  open(
    store === 'bazaar'
      ? `bazaar://details?id=${APPLICATION_ID}`
      : `https://play.google.com/store/apps/details?id=${APPLICATION_ID}`,
  );

/** The link that started the app, if one did. */
export const startingLink = (): Promise<string | null> => Linking.getInitialURL();

/** If the app opens a link that it handles itself, Android sends the link back to the app. `follow` gets it then. */
export function onOwnLink(follow: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (url !== lastOpened) return;
    lastOpened = null;
    follow(url);
  });
  return () => subscription.remove();
}

/** Does nothing: on a phone, the next start of the app doesn't have this link. */
export const forgetStartingLink = () => {};
