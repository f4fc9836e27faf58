import { type ComponentType, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackButton } from '../core/navigation/screen';
import { useAppDispatch } from '../core/store/store';
import { loadable, RecoveryContext } from '../kit/loading/loadable';
import { pinImages } from '../kit/map/pins';
import { preloadMap } from '../platform/map/preload';
import { routes } from '../reference/explorePaths';
import { searchAnew } from './actions';
import { ExploreBar } from './ExploreBar';
import { useTabHistory } from './history';

const { explore } = routes.main_tabs;

const pages: [path: string, page: ComponentType & { preload: () => Promise<void> }][] = [
  [
    explore.map._,
    loadable(() => {
      preloadMap(Object.values(pinImages));
      return import('./map/MapPage');
    }),
  ],
  [explore.list._, loadable(() => import('./list/AdvertisementListComponent'))],
  [explore.filters._, loadable(() => import('./filters/FiltersPage'))],
  [explore.agent_agency_list._, loadable(() => import('./agents/ExploreAgentAgencyListComponent'))],
  [explore.search_city_and_region._, loadable(() => import('./places/SearchCityAndRegionComponent'))],
  [explore.ar._, loadable(() => import('./camera/ArScreen'))],
  [explore.native_ar._, loadable(() => import('./camera/NativeArScreen'))],
];
const pageOf = (pathname: string) => pages.find(([path]) => `${pathname}/`.startsWith(`${path}/`))?.[1];

/** In milliseconds. By then the map has loaded. */
const PRELOAD_AFTER = 3000;

/** Loads the code of the tab's pages one after another, so that they open at once. */
async function preloadPages() {
  for (const [, page] of pages) await page.preload();
}

const withBar: string[] = [explore.map._, explore.list._];

export function ExploreShellComponent() {
  const { pathname, canGoBack, goBack } = useTabHistory();
  const dispatch = useAppDispatch();
  // The state that made a page throw is saved, and would make it throw again at every start. So a retry resets it.
  const recovery = useMemo(() => ({ reload: () => dispatch(searchAnew()) }), [dispatch]);
  useBackButton(() => {
    if (canGoBack) goBack();
    return canGoBack;
  });
  useEffect(() => {
    // A failure needs no message: a page whose code is missing loads it again when it is opened.
    const timer = setTimeout(() => preloadPages().catch(() => {}), PRELOAD_AFTER);
    return () => clearTimeout(timer);
  }, []);
  const Page = pageOf(pathname);
  return (
    <View style={styles.shell}>
      {withBar.includes(pathname) && <ExploreBar />}
      <View style={styles.page}>
        <RecoveryContext value={recovery}>{Page && <Page />}</RecoveryContext>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  shell: { flex: 1 },
  page: { flex: 1 },
});
