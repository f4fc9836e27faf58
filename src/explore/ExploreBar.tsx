/*
 * Draws the buttons for the filters and the region, the switch between map and list, and the map's
 * status below them. What they show comes from the store and from the tab's current path. A press
 * changes only that path, and the shell, which reads the same history, then draws the other page.
 */
import { View } from 'react-native';
import { type StoreState, useAppSelector } from '../core/store/store';
import { Container } from '../kit/layout/Container';
import { routes } from '../reference/explorePaths';
import { strings } from '../reference/exploreTexts';
import { maxZoomLevel } from '../reference/places/geometry';
import { ExploreTabButtonsComponent } from './bar/ExploreTabButtonsComponent';
import { FiltersButtonComponent } from './bar/FiltersButtonComponent';
import { MapStatusComponent } from './bar/MapStatusComponent';
import { RegionButtonComponent } from './bar/RegionButtonComponent';
import { hasFilters } from './filters/apply';
import { useTabHistory } from './history';

const { explore } = routes.main_tabs;

/**
 * Below `maxZoomLevel` the button asks the user to choose a region. From that zoom on it shows the
 * first region without children: of a city with children and a district without, the district. If
 * each region has children, the name is undefined.
 */
const regionName = ({ r }: StoreState) =>
  r.map.center_location.zoom < maxZoomLevel
    ? strings.chooseRegion
    : r.advertisement.regions.find(({ has_children }) => !has_children)?.name;

/** The bar over the map and the list. Changing between the two adds no entry to the tab's history. */
export function ExploreBar() {
  const { pathname, push, replace } = useTabHistory();
  const isFiltered = useAppSelector(hasFilters);
  const name = useAppSelector(regionName);
  // The filters and the region search are pushed, so going back from them returns to the map or
  // the list. `active` is 'list' for whatever path is not the map's own.
  return (
    <View style={{ zIndex: 10 }}>
      <Container.Nav>
        <FiltersButtonComponent
          text={strings.filters}
          hasFilters={isFiltered}
          onPress={() => push(explore.filters._)}
        />
        <RegionButtonComponent name={name} onPress={() => push(explore.search_city_and_region._)} />
        <ExploreTabButtonsComponent
          active={pathname === explore.map._ ? 'map' : 'list'}
          onChange={(view) => replace(explore[view]._)}
        />
      </Container.Nav>
      <MapStatusComponent />
    </View>
  );
}
