import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../theme/colors';
import { Loader } from './Loader';

const patience = 150;

/** Shown while a screen is being loaded. The loader appears only after a short time, so that it doesn't flash. */
export function ScreenLoader() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.screen}>{isSlow && <Loader color={colors.purple} />}</View>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
