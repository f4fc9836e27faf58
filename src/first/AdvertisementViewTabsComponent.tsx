import { useState } from 'react';
import type { ResultsView } from '../explore/bar/ExploreTabButtonsComponent';
import { Container } from '../kit/layout/Container';
import { AdvertisementViewHeaderComponent } from './AdvertisementViewHeaderComponent';
import { AdvertisementViewList } from './list/AdvertisementViewList';
import { AdvertisementViewMap } from './map/AdvertisementViewMap';

/** The first-generation search: its map or its list, under one bar. It is rendered in place of a home tab. */
export default function AdvertisementViewTabsComponent() {
  const [view, setView] = useState<ResultsView>('map');
  return (
    <Container.FlexOne>
      <AdvertisementViewHeaderComponent view={view} onChangeView={setView} />
      {view === 'map' ? <AdvertisementViewMap /> : <AdvertisementViewList />}
    </Container.FlexOne>
  );
}
