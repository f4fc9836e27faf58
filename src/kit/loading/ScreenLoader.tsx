import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '../theme/colors';

const patience = 150;

/** Shown while a screen is being loaded. The loader appears only after a short time, so that it doesn't flash. */
export function ScreenLoader() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.screen}>
      {isSlow && <ActivityIndicator color={colors.purple} accessibilityLabel="در حال بارگذاری" />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
