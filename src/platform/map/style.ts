let address = '';

/** Sets where maps find their base layer: the address of a style file. Called once, before the first map. */
export function setMapStyle(url: string): void {
  address = url;
}

export const mapStyle = () => address;

/** The colour of the ground, shown until the base layer has come. */
export const GROUND = '#E7EAEE';

export const MAP_FONT = 'IRANSansMobileFaNum';
