/*
 * Draws the coloured cover at the top of a request's statistics, with its title, an edit button,
 * the number of matched homes and the budget. All of it comes from the request that is passed in,
 * and the component keeps no state of its own. Control leaves it in one place, where the edit
 * button dispatches updateRequest with the request's id.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { requestPattern } from '../../kit/pictures/drawings';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { RequestTypeCatalogue } from '../../reference/requestFields';
import { readFromObjectDictionary } from '../../rules/dictionary';
import { requestAveragePrice } from '../../rules/prices';
import { Budget } from '../card/Budget';
import { lookOf } from '../card/looks';
import { NumberOfAdvertisementCircleComponent } from '../card/NumberOfAdvertisementCircleComponent';
import { estateTypeNames } from '../card/texts';
import { updateRequest } from '../form/open';
import { CurvedEdge } from '../matches/CurvedEdge';
import { NavigationComponent } from '../matches/NavigationComponent';
import type { BuyerRequestRecord } from '../types';

/** What the request is for, how many homes were found, and its budget. */
export function CoverDetailsBoxComponent({ request }: { request: BuyerRequestRecord }) {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  // A type without a row in the catalogue reads as "...", so an unknown type still gives a title.
  const title = `${readFromObjectDictionary(request.type, RequestTypeCatalogue)}، ${estateTypeNames(request.estate_types)}`;
  // The height keeps the proportion of 284 to 375 at each screen width: 375 gives 284, and 750
  // gives 568.
  return (
    <View style={{ height: (width * 284) / 375, backgroundColor: lookOf(request.type).color }}>
      <Image source={requestPattern} style={styles.pattern} />
      <CurvedEdge />
      <NavigationComponent title={title}>
        <Touchable style={styles.edit} onPress={() => dispatch(updateRequest(request.id))}>
          <PersianTextRegularComponent style={styles.label}>ویرایش</PersianTextRegularComponent>
        </Touchable>
      </NavigationComponent>
      <View style={styles.figures}>
        <NumberOfAdvertisementCircleComponent
          number_of_matched={request.number_of_matched_advertisements}
          number_of_new_matched={request.number_of_new_matched_advertisements}
        />
        <Budget request={request} purchaseLabel="بودجه شما:" write={requestAveragePrice} />
      </View>
    </View>
  );
}

/**
 * The pattern is taken out of the layout and rendered first, so it uses no space and the rest lies
 * over it. The bottom padding of the figures makes room for the like and dislike box, which is
 * pulled 44 up over the cover: 56 leaves 12 between them.
 */
const styles = StyleSheet.create({
  pattern: { position: 'absolute', width: '100%', height: '100%', opacity: 0.08 },
  edit: { padding: 14 },
  label: { fontSize: 12, color: colors.white },
  figures: { flex: 1, paddingBottom: 56, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
