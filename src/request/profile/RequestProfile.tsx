import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { colors } from '../../kit/theme/colors';
import { BackBar } from './BackBar';
import { MissingRequest } from './MissingRequest';
import { ProfileSections } from './ProfileSections';
import { loadRequestProfile } from './requests';

/** A request as its buyer or an agent reads it. Whoever opens the page fetches the request. */
export default function RequestProfile() {
  const dispatch = useAppDispatch();
  const { request_profile: request, is_fetching, path } = useAppSelector((state) => state.request.show_request);
  if (is_fetching) return <FullScreenLoaderComponent isVisible />;
  return (
    <View style={styles.page}>
      <BackBar title="مشخصات ملک مورد نظر" />
      {request ? (
        <ProfileSections request={request} />
      ) : (
        <MissingRequest onRetry={path ? () => dispatch(loadRequestProfile(path)) : undefined} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
