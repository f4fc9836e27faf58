/*
 * Shows the homes of the agent whose list is in the store when the page first renders. That id
 * decides whether the signed-in user is the owner, who gets the bar with the add button and the
 * status badges.
 */
import { useState } from 'react';
import { requestLoadAgentAdvertisements } from '../../agent/requests';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { AddTitleBar } from '../../kit/layout/AddTitleBar';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { startAdvertisement } from '../../wizard/start';
import { AdvertisementList } from './AdvertisementList';

const TITLE = 'آگهی ها';

/** The homes of one agent. They are requested by the action that opens the page. */
export default function AgentAdvertisementsList() {
  const dispatch = useAppDispatch();
  const list = useAppSelector((state) => state.agent.view.advertisements);
  // Kept from the first render, because the list in the store may later belong to another agent;
  // `AdvertisementList` compares the two and loads again.
  const [agentId] = useState(list.of as number | null);
  const isOwner = useAppSelector(({ auth }) => agentId !== null && auth.user?.agent?.id === agentId);

  // Opening passes no page, paging passes its number, and without an agent nothing is dispatched.
  const load = (page?: number) => agentId !== null && dispatch(requestLoadAgentAdvertisements(agentId, { page }));
  const goBack = () => dispatch(createNavigationGoBack());
  return (
    <>
      {isOwner ? (
        <AddTitleBar
          titleText={TITLE}
          iconName="arrow-left"
          iconPlace="left"
          onIconClicked={goBack}
          addLabel="ثبت آگهی"
          onAdd={() => dispatch(startAdvertisement())}
        />
      ) : (
        <TitleBarComponent titleText={TITLE} iconName="cancel" onIconClicked={goBack} />
      )}
      <AdvertisementList
        label={TITLE}
        list={list}
        of={agentId}
        onOpen={load}
        onLoadPage={load}
        hasStatusBadge={isOwner}
      />
    </>
  );
}
