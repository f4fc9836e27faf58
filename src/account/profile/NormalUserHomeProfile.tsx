/*
 * Shows the signed-in user's picture, name and three boxes that lead to messages, favourites and
 * own advertisements. The outer component only waits for a user in the store; the inner one then
 * refreshes that user once and draws from the same stored object, so fresh data appears without
 * local copies. A user without an agent also gets a button that opens the choice between
 * registering as an agent or with an agency.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { PillButton } from '../../kit/buttons/PillButton';
import { Touchable } from '../../kit/buttons/Touchable';
import { ScrollView } from '../../kit/lists/ScrollView';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { IconComponent } from '../../kit/pictures/icons';
import { ImageCatalogue } from '../../kit/pictures/images';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { fullName } from '../../rules/names';
import { refreshUser } from '../requests';
import type { User } from '../types';
import { ProfileDictionary as texts } from './dictionary';
import { HomeBox } from './HomeBox';
import { ProfileMenuBarComponent } from './ProfileMenuBarComponent';
import { RegisterChoice } from './RegisterChoice';
import { UserPicture } from './UserPicture';

/** The user's own page: the profile tab shows it, and it can be opened over other screens. */
export default function NormalUserHomeProfile() {
  const user = useAppSelector((state) => state.auth.user);
  // Without a user nothing is drawn. Splitting the page here lets UserHome run its hooks and its
  // refresh with a user that is certain to exist, and mounts it anew after the next sign-in.
  return user && <UserHome user={user} />;
}

function UserHome({ user }: { user: User }) {
  const dispatch = useAppDispatch();
  // The header takes half the height and the curve behind it must match: on a screen of 360 by 800
  // both are 400 high, and the curve is 360 wide.
  const { width, height } = useScreen();
  // Added to the fixed 24 below the content, so an inset of 34 gives 58 and the last line can
  // scroll clear of the system bar.
  const { bottom } = useSafeAreaInsets();
  // Lives in the shared auth state, not in this page, so the loader follows it whichever request
  // has set it.
  const isFetching = useAppSelector((state) => state.auth.isFetching);
  // The dialog is rendered outside the check for an agent, so it stays mounted even when the
  // button that opens it disappears.
  const [isRegistering, setIsRegistering] = useState(false);

  // Runs on mounting, as dispatch keeps its identity. The arrow hands the result of dispatch to
  // React, so refreshUser must yield nothing or a cleanup function; React does not accept a
  // promise here.
  useEffect(() => dispatch(refreshUser()), [dispatch]);

  return (
    <View style={styles.screen}>
      <StatusBarLook content="dark" />
      <ProfileMenuBarComponent />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}>
        <View style={[styles.header, { height: height / 2 }]}>
          <Image source={ImageCatalogue.normalProfileCurveBg} style={[styles.curve, { width, height: height / 2 }]} />
          <UserPicture path={user.display_picture_path} />
          <PersianTextRegularComponent role="heading" numberOfLines={2} style={styles.name}>
            {fullName(user)}
          </PersianTextRegularComponent>
          <Touchable
            aria-label={texts.update_user_data}
            style={styles.edit}
            onPress={() => dispatch(createNavigate('NormalUserUpdate'))}
          >
            <IconComponent name="pencil-edit" size={18} color={colors.white} />
          </Touchable>
        </View>
        <View style={styles.boxes}>
          <HomeBox
            label={texts.messages}
            color={colors.green}
            hasDot={user.has_alerts}
            onPress={() => dispatch(createNavigate('Messages'))}
          >
            <Image source={ImageCatalogue.bell} style={styles.symbol} />
          </HomeBox>
          <HomeBox
            label={texts.favorites}
            color="#EE4957"
            onPress={() => dispatch(createNavigate('LikedAdvertisements'))}
          >
            <IconComponent name="heart" size={18} color={colors.white} />
          </HomeBox>
          <HomeBox
            label={texts.my_advertisements}
            color={colors.purple}
            onPress={() => dispatch(createNavigate('MyAdvertisements'))}
          >
            <Image source={ImageCatalogue.home} style={styles.symbol} />
          </HomeBox>
        </View>
        {!user.agent && (
          <>
            <PillButton label={texts.register_agent} width={193} onPress={() => setIsRegistering(true)} />
            <PersianTextRegularComponent style={styles.invitation}>
              {texts.register_now_agents}
            </PersianTextRegularComponent>
          </>
        )}
      </ScrollView>
      <RegisterChoice isOpen={isRegistering} onClose={() => setIsRegistering(false)} />
      <FullScreenLoaderComponent isVisible={isFetching} />
    </View>
  );
}

/**
 * The curve is taken out of the layout and comes first in the header, so the picture and name are
 * centred as if it were absent and are painted over it. The edit button is placed against the
 * header's lower edge and does not scroll apart from it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#F4F6FA' },
  content: { alignItems: 'center' },
  header: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  curve: { position: 'absolute', top: 0, left: 0, resizeMode: 'stretch' },
  name: {
    maxWidth: '100%',
    marginTop: 12,
    paddingHorizontal: 30,
    fontSize: 16,
    textAlign: 'center',
    color: colors.dark,
  },
  edit: {
    position: 'absolute',
    left: 25,
    bottom: 0,
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.blue,
  },
  boxes: { flexDirection: 'row', gap: 20, marginHorizontal: 12, marginVertical: 24 },
  symbol: { width: 20, height: 20, resizeMode: 'contain' },
  invitation: { marginTop: 12, fontSize: 12, textAlign: 'center', color: colors.dark },
});
