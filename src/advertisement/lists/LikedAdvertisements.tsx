import { useLayoutEffect } from 'react';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { AdvertisementList } from './AdvertisementList';
import { nextLikedPage, openLikedAdvertisements, sendLikedAdvertisementsFetchRequest } from './requests';

const TITLE = 'نشان شده های من';

/** The homes that the user likes. After a like is taken back, the home stays in the list until it is opened again. */
export default function LikedAdvertisements() {
  const dispatch = useAppDispatch();
  const list = useAppSelector((state) => state.auth.advertisements);

  const open = () => dispatch(openLikedAdvertisements());
  // Before the first paint, which would show the earlier content of the list.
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
