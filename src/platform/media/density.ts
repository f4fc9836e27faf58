import type { ImageSourcePropType } from 'react-native';

/** A phone picks the file that suits its screen by itself. */
export const forScreen = (picture: ImageSourcePropType): ImageSourcePropType => picture;
