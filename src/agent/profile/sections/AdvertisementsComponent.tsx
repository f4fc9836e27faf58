/*
 * Shows an agent's homes from a list in the store that belongs to one agent at a time. An effect
 * asks for the homes once the screen is on top, and again when the list has passed to another
 * agent. Nearing the end loads the next page, while a retry or opening the full list starts from
 * the first.
 */
import { useEffect, useRef } from 'react';
import { OfferedHomes } from '../../../advertisement/lists/OfferedHomes';
import { listOf } from '../../../core/lists/ownedList';
import { nextPage } from '../../../core/lists/pages';
import { createNavigate } from '../../../core/navigation/actions';
import { useIsOnTop } from '../../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { ListLoader, ListNotice } from '../../../kit/lists/ListNotice';
import { useLatest } from '../../../platform/useLatest';
import { InterfaceDictionary } from '../../../reference/dictionary';
import { fullName } from '../../../rules/names';
import type { AgentProps } from '../../actions';
import { requestLoadAgentAdvertisements } from '../../requests';
import { useMay } from '../../rights';

/** The homes that the agent offers. Agents themselves also see those that aren't public, and the total number. */
export function AdvertisementsComponent({ agent }: AgentProps) {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const isOwn = useMay('manage', agent);
  const list = useAppSelector((state) => listOf(state.agent.view.advertisements, agent.id));
  const load = (page?: number) => dispatch(requestLoadAgentAdvertisements(agent.id, { page }));

  const isTheirs = list.of === agent.id;
  const hasAsked = useRef(false);
  const onDue = useLatest(load);
  // The first visit asks even if the list is already this agent's. When a page above takes the
  // list over, nothing is sent until this screen is on top again.
  useEffect(() => {
    if (!isOnTop || (hasAsked.current && isTheirs)) return;
    hasAsked.current = true;
    onDue.current();
  }, [isOnTop, isTheirs, onDue]);

  const loadMore = () => {
    const page = nextPage(list);
    // No request goes out without a next page or during a load, so reaching the end repeatedly
    // doesn't ask twice.
    if (page && !list.isLoading) load(page);
  };
  const seeAll = () => {
    load();
    dispatch(createNavigate('AgentAdvertisementsList'));
  };
  return (
    <OfferedHomes
      title={`آگهی های ${fullName(agent.user)}`}
      by={agent}
      total={isOwn ? list.total : undefined}
      homes={list.data}
      onNearEnd={loadMore}
      onSeeAll={seeAll}
    >
      {list.isLoading && !list.data.length && <ListLoader />}
      {list.hasFailed && !list.data.length && (
        <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={() => load()} />
      )}
    </OfferedHomes>
  );
}
