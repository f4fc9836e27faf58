import type { ImageSourcePropType } from 'react-native';

/** Does nothing: a phone chooses the file for its screen density by itself. */
export const forScreen = (picture: ImageSourcePropType): ImageSourcePropType => picture;
