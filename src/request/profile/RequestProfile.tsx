/*
 * Chooses between a loader, a notice with a retry and the request itself, all from the
 * `show_request` slice. It fetches nothing when it mounts; only the retry sends a call, with the
 * path that the slice kept from the last one.
 */
import { StyleSheet, View } from 'react-native';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { MissingProfile } from '../../kit/profile/MissingProfile';
import { colors } from '../../kit/theme/colors';
import { ProfileSections } from './ProfileSections';
import { loadRequestProfile } from './requests';

/** The page of a request, for its buyer and for agents. The action that opens the page also fetches the request. */
export default function RequestProfile() {
  const dispatch = useAppDispatch();
  const { request_profile: request, is_fetching, path } = useAppSelector((state) => state.request.show_request);
  // Must come before the check for a missing request: the reducer empties the record when a call
  // starts, so the failure notice would otherwise show during each load.
  if (is_fetching) return <FullScreenLoaderComponent isVisible />;
  // Before a first call there is no path to repeat, so no retry is offered.
  if (!request) return <MissingProfile onRetry={path ? () => dispatch(loadRequestProfile(path)) : undefined} />;
  return (
    <View style={styles.page}>
      <TitleBarComponent
        titleText="مشخصات ملک مورد نظر"
        iconName="arrow-left"
        iconPlace="left"
        onIconClicked={() => dispatch(createNavigationGoBack())}
      />
      <ProfileSections request={request} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
