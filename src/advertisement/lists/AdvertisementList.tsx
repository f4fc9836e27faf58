import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { listOf } from '../../core/lists/ownedList';
import { useOnTopAgain } from '../../core/navigation/screen';
import { PagedList } from '../../kit/lists/PagedList';
import { AdvertisementCardComponent } from '../card/AdvertisementCardComponent';
import type { AdvertisementItem, HomesOf } from '../types';
import type { HomeList } from './homeList';

interface AdvertisementListProps {
  /** The list in the store, which another screen may have replaced by other homes. */
  list: HomeList;
  of: HomesOf | null;
  /** Fetches the list again when another one has replaced it. */
  onOpen: () => void;
  onLoadPage: (page: number) => void;
  emptyText?: string;
  hasStatusBadge?: boolean;
  label: string;
}

const renderCard = (home: AdvertisementItem) => <AdvertisementCardComponent advertisement={home} />;
const renderOwnCard = (home: AdvertisementItem) => <AdvertisementCardComponent advertisement={home} hasStatusBadge />;

/** A list of homes: the user's own, those that they like, or an agent's or an agency's. */
export function AdvertisementList({ list, of, onOpen, hasStatusBadge, ...rest }: AdvertisementListProps) {
  const { bottom } = useSafeAreaInsets();
  useOnTopAgain(() => {
    if (list.of !== of) onOpen();
  });
  const { isLoading, hasFailed, ...page } = listOf(list, of);
  return (
    <PagedList
      {...rest}
      page={page}
      isLoading={isLoading}
      hasFailed={hasFailed}
      renderItem={hasStatusBadge ? renderOwnCard : renderCard}
      gap={15}
      style={styles.list}
      contentStyle={{ paddingTop: 15, paddingBottom: 15 + bottom }}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: '#F2F5FB' },
});
