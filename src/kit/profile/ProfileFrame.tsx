import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { CALL_BAR_ROOM } from '../buttons/ContactButtons';
import { ScrollView } from '../lists/ScrollView';
import { Indicator } from '../loading/Indicator';

interface ProfileFrameProps {
  /** A loader covers the page. */
  isBusy: boolean;
  /** Stays at the foot while the page scrolls. */
  callBar?: ReactNode;
  /** The end of the page. It has to leave room for the call bar itself. */
  report?: ReactNode;
  /** The header and the sections, from the top. */
  children: ReactNode;
}

/** The page of an agent or an agency. */
export function ProfileFrame({ isBusy, callBar, report, children }: ProfileFrameProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <StatusBarLook content="light" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: bottom }}>
        {children}
        {report || <View style={{ height: callBar ? CALL_BAR_ROOM : 5 }} />}
      </ScrollView>
      {callBar}
      {/* A dark strip under the status bar: its text is white, and the white cards of the page scroll under it. */}
      <View style={[styles.clock, { height: top }]} />
      <Indicator isActive={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F4F6F9' },
  clock: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: '#495166', pointerEvents: 'none' },
});
