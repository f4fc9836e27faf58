import { useLayoutEffect } from 'react';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { AdvertisementList } from './AdvertisementList';
import { nextLikedPage, openLikedAdvertisements, sendLikedAdvertisementsFetchRequest } from './requests';

const TITLE = 'نشان شده های من';

/** The homes that the user likes. One whose heart is taken back stays until the list is opened anew. */
export default function LikedAdvertisements() {
  const dispatch = useAppDispatch();
  const list = useAppSelector((state) => state.auth.advertisements);

  const open = () => dispatch(openLikedAdvertisements());
  // Before anything is painted: what the list held before is not what is shown first.
  useLayoutEffect(() => dispatch(openLikedAdvertisements()), [dispatch]);

  return (
    <>
      <TitleBarComponent titleText={TITLE} iconName="cancel" onIconClicked={() => dispatch(createNavigationGoBack())} />
      <AdvertisementList
        label={TITLE}
        list={list}
        of="likes"
        onOpen={open}
        onLoadPage={() => dispatch(sendLikedAdvertisementsFetchRequest({ page: nextLikedPage(list) }))}
        emptyText="آگهی در این بخش وجود ندارد"
      />
    </>
  );
}
