import { TIME_LIMIT } from '../timeLimit';

let address = '';

/** Sets where maps find their base layer: the address of a style file. Called once, before the first map. */
export function setMapStyle(url: string): void {
  address = url;
}

export const mapStyle = () => address;

/** Each of the two map libraries has its own type for a style. */
export async function fetchStyle<Style>(url: string | URL): Promise<Style> {
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), TIME_LIMIT);
  try {
    const answer = await fetch(url, { signal: call.signal });
    if (!answer.ok) throw new Error(`The map's base layer: ${answer.status}`);
    return await answer.json();
  } finally {
    clearTimeout(timer);
  }
}

/** How long a map waits before it fetches again what has failed. */
export const RETRY = 5000;

/** The colour of the ground, shown until the base layer has come. */
export const GROUND = '#E7EAEE';

export const MAP_FONT = 'IRANSansMobileFaNum';
