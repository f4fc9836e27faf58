/*
 * Draws the bar over the search results, with the filters, the region and the switch between map
 * and list. The parent owns the chosen view; the other values come from the store through
 * selectors. Showing the bar also starts the search for the user's position, so this happens over
 * the list as well as over the map.
 */
import { useEffect } from 'react';
import { clog } from '../core/log';
import { createNavigate } from '../core/navigation/actions';
import { createChangeShowSelectRegionsAction } from '../core/session/actions';
import { type StoreState, useAppDispatch, useAppSelector } from '../core/store/store';
import { ExploreTabButtonsComponent, type ResultsView } from '../explore/bar/ExploreTabButtonsComponent';
import { FiltersButtonComponent } from '../explore/bar/FiltersButtonComponent';
import { RegionButtonComponent } from '../explore/bar/RegionButtonComponent';
import { Container } from '../kit/layout/Container';
import { currentPosition } from '../platform/sensors/position';
import { InterfaceDictionary } from '../reference/dictionary';
import { strings } from '../reference/exploreTexts';
import { changeMapCenterPoint } from './map/camera';
import { hasFilter, isNear, regionAt } from './search/selectors';

interface HeaderProps {
  view: ResultsView;
  onChangeView: (view: ResultsView) => void;
}

/**
 * Names the childless region at the centre of the map. If the map is not near enough, no such
 * region is known or its name is empty, the `||` falls through to the invitation to choose one.
 */
const regionName = (state: StoreState) =>
  (isNear(state) && regionAt(state, state.public.map_center_point, ({ has_children }) => !has_children)?.name) ||
  strings.chooseRegion;

/** Moves the map to the user's position when the search opens, until that has worked once on this device. */
function useFirstPosition() {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(({ auth }) => auth.config.showSelectRegions);
  useEffect(() => {
    // A failed attempt is only logged and leaves the flag set, so the next opening tries again.
    if (!isWanted) return;
    let hasLeft = false;
    currentPosition({ timeout: 100_000 }).then((position) => {
      // The search was closed, and another map may use the same centre by now.
      if (hasLeft) return;
      // Clearing the flag makes the effect clean up and sets `hasLeft`, but the check above has
      // already passed, so the map still moves.
      dispatch(createChangeShowSelectRegionsAction(false));
      dispatch(changeMapCenterPoint(position));
    }, clog);
    return () => {
      hasLeft = true;
    };
  }, [dispatch, isWanted]);
}

export function AdvertisementViewHeaderComponent({ view, onChangeView }: HeaderProps) {
  const dispatch = useAppDispatch();
  const isFiltered = useAppSelector(hasFilter);
  const name = useAppSelector(regionName);
  useFirstPosition();
  return (
    <Container.Nav>
      <FiltersButtonComponent
        text={InterfaceDictionary.filters.fa}
        hasFilters={isFiltered}
        onPress={() => dispatch(createNavigate('AdvertisementViewFilters'))}
      />
      <RegionButtonComponent
        name={name}
        onPress={() => dispatch(createNavigate('SearchCityAndRegionFirstStep', { goBack: true, setCenterPoint: true }))}
      />
      <ExploreTabButtonsComponent active={view} onChange={onChangeView} />
    </Container.Nav>
  );
}
