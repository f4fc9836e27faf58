/*
 * Lays out one request as a scrolling column of cards, with the call bar outside the scroll view
 * so that it stays visible. It reads nothing from the store: the request comes in as a prop and is
 * passed on to the parts that need it. Missing data is handled in two ways: regions, the drawn
 * area and the buyer disappear with their cards, while an empty description keeps its card and
 * shows a text in its place.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OwnerCardComponent } from '../../advertisement/profile/contact/OwnerCardComponent';
import { CallBar } from '../../kit/buttons/CallBar';
import { ErrorReportComponent } from '../../kit/buttons/ErrorReportComponent';
import { SectionCard } from '../../kit/layout/SectionCard';
import { ScrollView } from '../../kit/lists/ScrollView';
import { loadable } from '../../kit/loading/loadable';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { buildingAge } from '../../rules/prices';
import { Figures } from '../card/Figures';
import { areaText, bedroomsText, floorsText } from '../card/texts';
import type { BuyerRequestRecord } from '../types';
import { RequestedAmenities } from './RequestedAmenities';
import { TopComponent } from './TopComponent';

/**
 * The import runs inside a function, so the map code is not requested when this module loads.
 * Requests without a drawn area do not render it at all.
 */
const MapComponent = loadable(() => import('./MapComponent'));

/** All that a request says, from top to bottom, and the way to its buyer always in reach. */
export function ProfileSections({ request }: { request: BuyerRequestRecord }) {
  // The map's height follows the screen's width at a ratio of 23 to 12: a width of 368 gives a
  // height of 192.
  const { width } = useScreen();
  // Added below the scrolled content, so that the last card can be scrolled clear of the system's
  // bar at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  // Regions may be missing or empty. The comparison with 0 then gives false, which renders
  // nothing; a bare length of 0 would be rendered as a text outside a text component, which React
  // Native rejects. Without a user, the owner card is left out and the call bar gets no number.
  const { regions, drawn_polygon, description, user } = request;
  // Spread into both rows of figures, so that area, bedrooms, age and floors keep one colour and
  // size.
  const figure = { color: colors.dark, fontSize: 12 };
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={{ paddingBottom: bottom }}>
        <TopComponent request={request} />
        {regions?.length > 0 && (
          <SectionCard title="محله های درخواستی">
            <View style={styles.regions}>
              <IconComponent name="pin" size={14} color={colors.dark} style={styles.pin} />
              <PersianTextRegularComponent style={styles.text}>
                {regions.map(({ name }) => name).join(' ، ')}
              </PersianTextRegularComponent>
            </View>
          </SectionCard>
        )}
        <SectionCard>
          <View style={styles.figures}>
            <Figures
              {...figure}
              figures={[
                ['square-feet', areaText(request.area_max, request.area_min)],
                ['bed', bedroomsText(request.number_of_bedrooms_set)],
              ]}
            />
            <Figures
              {...figure}
              figures={[
                ['calendar', buildingAge(request.building_age_max, request.building_age_min)],
                ['stairs', floorsText(request.floor_number_set)],
              ]}
            />
          </View>
        </SectionCard>
        {drawn_polygon && (
          <SectionCard title="محدوده دقیق و مطلوب درخواست کننده">
            <View style={[styles.map, { height: (width * 12) / 23 }]}>
              <MapComponent area={drawn_polygon} />
            </View>
          </SectionCard>
        )}
        <RequestedAmenities request={request} />
        <SectionCard
          title="توضیحات درخواست کننده"
          emptyText="توضیحاتی برای این درخواست ثبت نشده است."
          isEmpty={!description}
        >
          <PersianTextRegularComponent selectable style={styles.text}>
            {description}
          </PersianTextRegularComponent>
        </SectionCard>
        {user && (
          <SectionCard>
            <OwnerCardComponent owner={user} title="درخواست کننده" />
          </SectionCard>
        )}
        <ErrorReportComponent
          reportType="requests"
          text="گزارش درخواست"
          signInText="جهت ثبت گزارش مشکل برای درخواست باید ثبت نام کرده یا به حساب کاربری خود وارد شوید."
        />
      </ScrollView>
      <CallBar number={user?.phone_number} />
    </>
  );
}

/**
 * The pin has the line height of the text, 25, so it stays level with the first line when the
 * region names wrap. `flexShrink` makes long names wrap beside the pin instead of running past the
 * edge. The map needs `overflow: 'hidden'` for its rounded corners to cut the map itself.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#F4F6F9' },
  regions: { flexDirection: 'row-reverse', gap: 6 },
  pin: { lineHeight: 25 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 25, textAlign: 'right', color: colors.dark },
  figures: { gap: 16 },
  map: { borderRadius: 6, overflow: 'hidden' },
});
