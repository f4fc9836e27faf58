import { View } from 'react-native';
import { Container } from '../kit/layout/Container';
import { ExploreTabButtonsComponent } from './bar/ExploreTabButtonsComponent';
import { FiltersButtonComponent } from './bar/FiltersButtonComponent';
import { MapStatusComponent } from './bar/MapStatusComponent';
import { RegionButtonComponent } from './bar/RegionButtonComponent';

/** The bar over the map and the list; on the map, what it shows stands under it. */
export const ExploreBar = () => (
  <View style={{ zIndex: 10 }}>
    <Container.Nav>
      <FiltersButtonComponent />
      <RegionButtonComponent />
      <ExploreTabButtonsComponent />
    </Container.Nav>
    <MapStatusComponent />
  </View>
);
