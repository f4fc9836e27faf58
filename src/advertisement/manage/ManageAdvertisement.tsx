/*
 * Builds the page on which an owner manages a home. The default export passes `PageOfOwner` to
 * `ShownAdvertisement`, and `PageOfOwner` asks the store whether the home belongs to the user
 * before it picks the owner's or the visitors' page. The owner's page is one scrolling column, and
 * most of its sections read the record that is passed down to them. Sections that change something
 * bring their own dialogs and requests, so this page holds no state.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '../../core/store/store';
import { ScrollView } from '../../kit/lists/ScrollView';
import { AdvertisementHeader } from '../profile/header/AdvertisementHeader';
import { ProfilePage } from '../profile/ProfilePage';
import { ShownAdvertisement } from '../profile/ShownAdvertisement';
import type { SectionProps } from '../profile/sections/sections';
import { isOwn } from '../requests';
import { ManageAdvertisementAgentsComponent } from './ManageAdvertisementAgentsComponent';
import { ManageAdvertisementFirstButtonsComponent } from './ManageAdvertisementFirstButtonsComponent';
import { ManageAdvertisementOpenHouseComponent } from './ManageAdvertisementOpenHouseComponent';
import { ManageAdvertisementRejectAlertComponent } from './ManageAdvertisementRejectAlertComponent';
import { ManageAdvertisementSecondButtonsComponent } from './ManageAdvertisementSecondButtonsComponent';
import { ManageAdvertisementSeenAverageComponent } from './ManageAdvertisementSeenAverageComponent';
import { ManageAdvertisementThirdButtonsComponent } from './ManageAdvertisementThirdButtonsComponent';
import { RenewAdvertisementButtonComponent } from './RenewAdvertisementButtonComponent';

const ManagePage = ({ advertisement }: SectionProps) => {
  // The inset is added to the padding so that the last buttons can be scrolled clear of the system
  // bar: an inset of 34 gives 44, and none leaves 10.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView style={styles.page} contentContainerStyle={{ paddingBottom: 10 + bottom }}>
      <AdvertisementHeader advertisement={advertisement} isOwner />
      <ManageAdvertisementRejectAlertComponent advertisement={advertisement} />
      <ManageAdvertisementFirstButtonsComponent advertisement={advertisement} />
      <ManageAdvertisementSecondButtonsComponent advertisement={advertisement} />
      <ManageAdvertisementOpenHouseComponent />
      <RenewAdvertisementButtonComponent advertisement={advertisement} />
      <ManageAdvertisementSeenAverageComponent advertisement={advertisement} />
      {advertisement.agents?.length > 0 && <ManageAdvertisementAgentsComponent advertisement={advertisement} />}
      <ManageAdvertisementThirdButtonsComponent advertisement={advertisement} />
    </ScrollView>
  );
};

/** An owner who has been signed out in the meantime sees the page for visitors. */
const PageOfOwner = ({ advertisement }: SectionProps) => {
  // The selector returns a boolean, so an unrelated change of the store does not redraw the page.
  // Both candidates are defined outside the render. A component created here would be a new type
  // each time, and React would mount the page anew and lose its open questions.
  const Page = useAppSelector((state) => isOwn(advertisement, state)) ? ManagePage : ProfilePage;
  return <Page advertisement={advertisement} />;
};

/** A home as its owner sees it: how it is doing, and all that can be done with it. */
export default function ManageAdvertisement() {
  return <ShownAdvertisement Page={PageOfOwner} />;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#F4F6F9' } });
