/*
 * Joins the two halves of a card in a frame coloured by the request type, and covers the deletion
 * of that request.
 */
import { useCall } from '../../core/http/useCall';
import { Indicator } from '../../kit/loading/Indicator';
import { CardFrame } from '../card/CardFrame';
import { lookOf } from '../card/looks';
import type { BuyerRequestRecord } from '../types';
import { BottomCardComponent } from './BottomCardComponent';
import { requestDeleteRequest } from './requests';
import { TopCardComponent } from './TopCardComponent';

/** One of the user's own requests. */
export function RequestCardComponent({ item }: { item: BuyerRequestRecord }) {
  // Each card has its own call state, so the indicator shows only for the request being deleted.
  // The call is sent once RequestMenu has had the deletion confirmed.
  const { isRunning: isDeleting, send } = useCall();
  return (
    <>
      <CardFrame
        gradient={lookOf(item.type).gradient}
        top={<TopCardComponent request={item} onDelete={() => send(requestDeleteRequest(item.id))} />}
      >
        <BottomCardComponent request={item} />
      </CardFrame>
      <Indicator isActive={isDeleting} />
    </>
  );
}
