import { type ImageSourcePropType, PixelRatio } from 'react-native';

const density = Math.min(3, Math.ceil(PixelRatio.get()));
const suffix = density > 1 ? `@${density}x` : '';

/** The bundler gives a page the coarsest file of each picture. Those for finer screens lie beside it. */
export const forScreen = (picture: ImageSourcePropType): ImageSourcePropType =>
  typeof picture === 'object' && 'uri' in picture
    ? { ...picture, uri: picture.uri?.replace(/(?=\.png$)/, suffix) }
    : picture;
