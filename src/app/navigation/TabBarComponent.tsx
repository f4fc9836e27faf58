/*
 * Draws the bar at the bottom of the screen, with one touchable for each entry of `tabs`. It keeps
 * no state of its own: a press only dispatches a navigation action, and the highlight moves when
 * the parent passes a new `activeTab`. The badges are derived from the `auth` branch of the store.
 * When it first mounts after a launch, the bar also chooses the opening tab, which ties it to the
 * `isFirstLaunch` flag in `values`.
 */
import { useLayoutEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigateToTab } from '../../core/navigation/actions';
import type { TabName } from '../../core/navigation/routes';
import { useAppDispatch, useAppSelector, useAppStore } from '../../core/store/store';
import { setIsFirstLaunch } from '../../core/store/values';
import { Touchable } from '../../kit/buttons/Touchable';
import { tabs as tabPictures } from '../../kit/pictures/tabPictures';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';
import { showsRequestBadge } from './requestBadge';

/**
 * The order here is the order on the screen. `as const` keeps the names literal, so that the
 * compiler can check `name` against the tab routes and `picture` against the keys of
 * `tabPictures`.
 */
const tabs = [
  { name: 'Profile', picture: 'profile', label: 'پروفایل' },
  { name: 'RequestComponent', picture: 'matching', label: 'درخواست' },
  { name: 'CreateAdvertisement', picture: 'add', label: 'آگهی' },
  { name: 'ViewAdvertisements', picture: 'search', label: 'جستجو' },
] as const;

/** The tab with which the app opens. */
export const FIRST_TAB = 'ViewAdvertisements';

export function TabBarComponent({ activeTab }: { activeTab: TabName }) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { bottom } = useSafeAreaInsets();
  const hasAlerts = useAppSelector((state) => !!state.auth.user?.has_alerts);
  // The time is read whenever the selector runs, and no timer here makes it run. A badge that
  // becomes due just by waiting therefore shows after the next store change or render.
  const hasRequestBadge = useAppSelector((state) => showsRequestBadge(state.auth, Date.now()));

  // Only at a cold start. When `Home` is created again later, it opens with the profile tab.
  useLayoutEffect(() => {
    // The flag is read straight from the store, since it matters only at the moment of mounting
    // and the bar need not render again when it changes.
    if (!getState().values.isFirstLaunch) return;
    // Cleared before the navigation, so that a bar mounted from then on stops at the check above
    // and leaves the chosen tab alone.
    dispatch(setIsFirstLaunch(false));
    dispatch(createNavigateToTab(FIRST_TAB));
  }, [dispatch, getState]);

  const badges: Partial<Record<TabName, boolean>> = { Profile: hasAlerts, RequestComponent: hasRequestBadge };
  // The bottom inset is added to the height and to the padding alike: with an inset of 34 the bar
  // is 94 high, and the tabs still have 60 to themselves.
  return (
    <View role="tablist" style={[styles.bar, { height: 60 + bottom, paddingBottom: bottom }]}>
      {tabs.map(({ name, picture, label }) => {
        const isActive = name === activeTab;
        return (
          <Touchable
            key={name}
            role="tab"
            aria-selected={isActive}
            aria-label={badges[name] ? `${label}، تازه` : label}
            activeOpacity={0.9}
            style={styles.tab}
            onPress={() => dispatch(createNavigateToTab(name))}
          >
            <Image
              source={tabPictures[picture][isActive ? 'active' : 'inactive']}
              style={[styles.picture, !isActive && styles.inactive]}
            />
            <PersianTextRegularComponent style={[styles.label, isActive && styles.activeLabel]}>
              {label}
            </PersianTextRegularComponent>
            {badges[name] && <View style={styles.badge} />}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The badge starts 8 to the right of the tab's centre. The picture reaches 12 to that side, so the
 * two overlap by 4.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white,
    ...shadow('0 -1px 6px rgba(110, 118, 136, .18)'),
    zIndex: 1,
  },
  tab: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 24, height: 24 },
  inactive: { opacity: 0.5 },
  label: { fontSize: 12, color: colors.dark },
  activeLabel: { color: colors.purple },
  badge: {
    position: 'absolute',
    top: 2,
    left: '50%',
    marginLeft: 8,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.red,
  },
});
