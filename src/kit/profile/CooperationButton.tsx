import { useState } from 'react';
import type { Cooperation, CooperationAction } from '../../agent/types';
import { useCall } from '../../core/http/useCall';
import type { Thunk } from '../../core/store/store';
import { ConfirmModalComponent } from '../dialogs/ConfirmModalComponent';
import { EdgeButton } from './EdgeButton';

interface CooperationButtonProps {
  cooperation: Cooperation;
  /** Which of the two the user is. */
  side: 'agent' | 'agency';
  /** Creates the call that agrees to the cooperation, or ends it. */
  change: (action: CooperationAction) => Thunk<Promise<unknown>>;
}

const questions = {
  agent: 'آیا شما هم اکنون در این آژانس املاک مشغول به کار هستید؟',
  agency: 'آیا ایشان هم اکنون در آژانس املاک شما مشغول به کار است؟',
};
const DELETE_QUESTION = 'درخواست همکاری حذف شود؟';

function cooperationAttributes({ cooperation, side }: CooperationButtonProps) {
  const byViewer = cooperation?.[`is_accepted_by_${side}`];
  const byOther = cooperation?.[side === 'agent' ? 'is_accepted_by_agency' : 'is_accepted_by_agent'];
  return byViewer
    ? ({ text: byOther ? 'لغو همکاری' : 'در انتظار تایید', action: 'delete', color: 'white' } as const)
    : ({ text: byOther ? 'قبول همکاری' : 'درخواست همکاری', action: 'store', color: 'blue' } as const);
}

/** Asks for, accepts or ends the cooperation of an agent and an agency, after a question. */
export function CooperationButton(props: CooperationButtonProps) {
  const { text, action, color } = cooperationAttributes(props);
  const { isRunning, send } = useCall();
  // The action of the question when it opened. The record may have changed since, but the user agrees to this one.
  const [asked, setAsked] = useState<CooperationAction>('store');
  const [isAsking, setIsAsking] = useState(false);
  const ask = () => {
    setAsked(action);
    setIsAsking(true);
  };
  return (
    <>
      <EdgeButton color={color} text={text} disabled={isRunning} onPress={ask} />
      <ConfirmModalComponent
        isVisible={isAsking}
        text={asked === 'store' ? questions[props.side] : DELETE_QUESTION}
        onPressYes={() => send(props.change(asked))}
        onHide={() => setIsAsking(false)}
      />
    </>
  );
}
