import { type ImageSourcePropType, PixelRatio } from 'react-native';

const density = Math.min(3, Math.ceil(PixelRatio.get()));
const suffix = density > 1 ? `@${density}x` : '';

/** The bundler gives a page the file for the lowest density. Those for other densities have a suffix in their names. */
export const forScreen = (picture: ImageSourcePropType): ImageSourcePropType =>
  typeof picture === 'object' && 'uri' in picture
    ? { ...picture, uri: picture.uri?.replace(/(?=\.png$)/, suffix) }
    : picture;
