/*
 * Slides the cards of the found homes over the map while one of them is chosen. The chosen id
 * lives in the store, so a change made elsewhere moves the card too, and a swipe writes the new id
 * back. When the chosen home is not among the results, the card slides out and the id is cleared.
 */
import { useEffect, useMemo, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { AdvertisementCardComponent } from '../../advertisement/card/AdvertisementCardComponent';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { findHome, isBanner } from '../../explore/actions';
import { MapCards } from '../../explore/map/carousel/MapCards';
import { changeMapSelectedAdvertisementIdAction } from '../search/requests';
import { fromNorth } from './homes';

const BELOW_SCREEN = 400;

/** The card of the chosen home, which slides in. Swiping shows the other homes from north to south. */
export function AdvertisementCarouselComponent() {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(({ advertisement }) => advertisement.view.advertisements.data);
  const selectedId = useAppSelector(({ advertisement }) => advertisement.view.selectedAdvertisementId);
  // Sorted again only when the rows change, not at each selection.
  const homes = useMemo(() => fromNorth(rows), [rows]);
  const selected = findHome(homes, selectedId);
  const isVisible = selected !== null;

  useEffect(() => {
    // A new search can drop the chosen home. Without this, the store would keep an id that has no
    // card.
    if (selectedId !== null && !isVisible) dispatch(changeMapSelectedAdvertisementIdAction(null));
  }, [dispatch, selectedId, isVisible]);

  // One value for the component's lifetime, starting below the screen so that the first card
  // slides in as well.
  const [translateY] = useState(() => new Animated.Value(BELOW_SCREEN));
  useEffect(() => {
    const toValue = isVisible ? 0 : BELOW_SCREEN;
    // The native driver does not exist on the web, so the animation runs in JavaScript there.
    Animated.timing(translateY, { toValue, duration: 500, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [translateY, isVisible]);

  // Swiping to a banner dispatches nothing, so the previous home stays chosen.
  return (
    <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
      <MapCards
        selected={selected}
        found={homes}
        order="fromStart"
        Card={AdvertisementCardComponent}
        onSelect={(row) => isBanner(row) || dispatch(changeMapSelectedAdvertisementIdAction(row.id))}
      />
    </Animated.View>
  );
}
