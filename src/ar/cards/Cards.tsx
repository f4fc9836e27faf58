/*
 * Finds the homes and agencies that still need a card and renders one for each, so that its
 * picture and its place end up in the store. `usePendingCards` reads the records, the device's
 * first position and its first direction from the branch of the generation on show, and its result
 * comes back in as the `pending` prop of `Cards`. A card drops out of the list when the captured
 * data hold a point with its id, or when it fails and its id is put aside here.
 */
import { useState } from 'react';
import type { AdvertisementItem } from '../../advertisement/types';
import type { AgencyItem } from '../../agency/types';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch } from '../../core/store/store';
import { createAddAdvertisementCapturedDataAction, createAddAgencyCapturedDataAction } from '../actions';
import { useAr, useGeneration } from '../generation';
import { calculatePOI, getDistance } from '../geometry';
import { placed, pointOf } from '../surroundings';
import type { Surroundings } from '../types';
import { ArAdvertisementCardComponent } from './ArAdvertisementCardComponent';
import { ArAgencyCardComponent } from './ArAgencyCardComponent';

/** The records of one kind whose cards have neither been captured nor failed, each with its place in the scene. */
function usePending<Item extends AdvertisementItem | AgencyItem>({ data, captured_data }: Surroundings<Item>) {
  const device = useAr((ar) => ar.status.initial_position);
  const direction = useAr((ar) => ar.status.initial_direction);
  // Kept in the state of the component that calls the hook, so a failed card gets another chance
  // once that component is mounted anew.
  const [failedIds, setFailedIds] = useState<number[]>([]);
  // Both are needed to place a point. Only null holds the direction back: a heading of 0 is a real
  // one, due north, and a value that is not a number counts as 0 below.
  if (!device || direction === null) return [];
  const { latitude, longitude } = device;
  return placed(data)
    .filter(({ item }) => !pointOf(captured_data, item.id) && !failedIds.includes(item.id))
    .map(({ item, coordinates }) => ({
      item,
      device,
      point: {
        id: item.id,
        ...calculatePOI(coordinates, latitude, longitude, typeof direction === 'number' ? direction : 0),
        y: 0,
        distance: getDistance(latitude, longitude, coordinates[1], coordinates[0]),
      },
      // Appends to the newest list, since several cards can fail before the next render.
      giveUp: () => setFailedIds((ids) => [...ids, item.id]),
    }));
}

/**
 * Each call keeps its own failed ids, so a home and an agency with the same id don't shut each
 * other out.
 */
export function usePendingCards() {
  const advertisements = usePending(useAr((ar) => ar.advertisements));
  const agencies = usePending(useAr((ar) => ar.agencies));
  return { advertisements, agencies };
}

type PendingCards = ReturnType<typeof usePendingCards>;

function AdvertisementsCardsComponent({ cards }: { cards: PendingCards['advertisements'] }) {
  const dispatch = useAppDispatch();
  const { describeHome } = useGeneration();
  // `describeHome` is spread last, so its `y` replaces the 0 that `usePending` has set.
  return cards.map(({ item, device, point, giveUp }) => (
    <ArAdvertisementCardComponent
      key={item.id}
      item={item}
      distance={point.distance}
      onCaptured={(picture) =>
        dispatch(createAddAdvertisementCapturedDataAction({ ...point, ...picture, ...describeHome(item, device) }))
      }
      onFailure={giveUp}
    />
  ));
}

function AgenciesCardsComponent({ cards }: { cards: PendingCards['agencies'] }) {
  const dispatch = useAppDispatch();
  return cards.map(({ item, point, giveUp }) => (
    <ArAgencyCardComponent
      key={item.id}
      item={item}
      distance={point.distance}
      onCaptured={(picture) => dispatch(createAddAgencyCapturedDataAction({ ...point, ...picture }))}
      onFailure={giveUp}
    />
  ));
}

/** Renders the pending cards out of sight, where each captures itself and stores its point. */
export function Cards({ pending }: { pending: PendingCards }) {
  // A covered screen has no layout to capture. Its cards start again when it is on top.
  if (!useIsOnTop()) return null;
  return (
    <>
      <AdvertisementsCardsComponent cards={pending.advertisements} />
      <AgenciesCardsComponent cards={pending.agencies} />
    </>
  );
}
