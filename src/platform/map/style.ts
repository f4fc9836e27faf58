import { TIME_LIMIT } from '../timeLimit';

let address = '';

/** Sets the address of the style file for the maps' base layer. Call it once, before the first map. */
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

/** The time after which a map loads again what has failed, in milliseconds. */
export const RETRY = 5000;

/** The background colour, shown until the base layer has loaded. */
export const GROUND = '#E7EAEE';

export const MAP_FONT = 'IRANSansMobileFaNum';
