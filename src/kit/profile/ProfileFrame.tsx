import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { Indicator } from '../loading/Indicator';

interface ProfileFrameProps {
  /** A loader covers the page. */
  isBusy: boolean;
  /** Stays at the foot while the page scrolls. */
  callBar?: ReactNode;
  /** The header and the sections, from the top. */
  children: ReactNode;
}

/** The page of an agent or an agency. */
export function ProfileFrame({ isBusy, callBar, children }: ProfileFrameProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <StatusBarLook content="light" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {callBar}
      {/* The page scrolls behind the clock, which is white for the header: white cards would hide it. */}
      <View style={[styles.clock, { height: top }]} />
      <Indicator isActive={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F4F6F9' },
  content: { paddingBottom: 20 },
  clock: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: '#495166', pointerEvents: 'none' },
});
