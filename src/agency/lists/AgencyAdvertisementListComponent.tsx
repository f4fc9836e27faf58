/*
 * Shows the homes of one agency under a title bar with a back arrow. The hook picks the agency and
 * asks for the first page, the answer lands in the store, and the list reads it from there and
 * asks for more through the same load function.
 */
import { AdvertisementList } from '../../advertisement/lists/AdvertisementList';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { requestLoadAgencyAdvertisements } from './requests';
import { useAgencyList } from './useAgencyList';

const TITLE = 'آگهی ها';

/** All homes of an agency. */
export default function AgencyAdvertisementListComponent() {
  const dispatch = useAppDispatch();
  const { agency, load } = useAgencyList(requestLoadAgencyAdvertisements);
  // The store has one such list for whichever agency was loaded, so the agency's id is passed
  // along with it below.
  const list = useAppSelector((state) => state.agency.view.advertisements);
  return (
    <>
      <StatusBarLook content="dark" />
      <TitleBarComponent
        titleText={TITLE}
        iconName="arrow-left"
        iconPlace="left"
        onIconClicked={() => dispatch(createNavigationGoBack())}
      />
      {agency && <AdvertisementList label={TITLE} list={list} of={agency.id} onOpen={load} onLoadPage={load} />}
    </>
  );
}
