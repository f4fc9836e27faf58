import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { AppConfig } from '../../core/settings';

interface RoundPictureProps {
  /** Its path on the image server. Without one, or if it doesn't load, `placeholder` is shown. */
  path: string | null | undefined;
  placeholder: ImageSourcePropType;
  size: number;
}

/** A person or an agency, as a disc. */
export function RoundPicture({ path, placeholder, size }: RoundPictureProps) {
  const [failedPath, setFailedPath] = useState<string | null>(null);
  const isOwn = !!path && path !== failedPath;
  return (
    <Image
      source={isOwn ? { uri: AppConfig.file_server_base_url + path } : placeholder}
      resizeMode={isOwn ? 'cover' : 'contain'}
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}
      onError={() => isOwn && setFailedPath(path)}
    />
  );
}

const styles = StyleSheet.create({ disc: { overflow: 'hidden' } });
