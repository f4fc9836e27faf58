import { useAppDispatch } from '../../core/store/store';
import { NoticePage } from '../../kit/layout/NoticePage';
import { ListNotice } from '../../kit/lists/ListNotice';
import { advertisementShowRequest } from '../requests';

/** Shown when the home was removed from the store, such as the user's own after a sign-out. */
export function MissingAdvertisement({ id }: { id: number | null }) {
  const dispatch = useAppDispatch();
  const retry = id === null ? undefined : () => dispatch(advertisementShowRequest(id, false));
  return (
    <NoticePage>
      <ListNotice text="آگهی مورد نظر یافت نشد." onRetry={retry} />
    </NoticePage>
  );
}
