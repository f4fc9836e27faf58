/*
 * Resets and requests the user's own homes on mounting, then renders them from the store. Further
 * pages go through the same request with their number.
 */
import { useLayoutEffect } from 'react';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { AddTitleBar } from '../../kit/layout/AddTitleBar';
import { startAdvertisement } from '../../wizard/start';
import { AdvertisementList } from './AdvertisementList';
import { openMyAdvertisements, sendMyAdvertisementsFetchRequest } from './requests';

const TITLE = 'آگهی های من';

/** The homes that the user has put up, published or not. */
export default function MyAdvertisements() {
  const dispatch = useAppDispatch();
  // The liked homes use this same slice, so `of="user"` below is what tells whether the rows
  // belong here.
  const list = useAppSelector((state) => state.auth.advertisements);

  // Runs again when the screen is back on top of a replaced list. The thunk must return nothing,
  // since the effect below passes its result to React as a cleanup.
  const open = () => dispatch(openMyAdvertisements());
  // Before the first paint, which would show the earlier content of the list.
  useLayoutEffect(() => dispatch(openMyAdvertisements()), [dispatch]);

  return (
    <>
      <AddTitleBar
        titleText={TITLE}
        iconName="cancel"
        onIconClicked={() => dispatch(createNavigationGoBack())}
        addLabel="ثبت آگهی"
        onAdd={() => dispatch(startAdvertisement())}
      />
      <AdvertisementList
        label={TITLE}
        list={list}
        of="user"
        onOpen={open}
        onLoadPage={(page) => dispatch(sendMyAdvertisementsFetchRequest({ page }))}
        emptyText="تا کنون آگهی برای شما ثبت نشده است"
        hasStatusBadge
      />
    </>
  );
}
