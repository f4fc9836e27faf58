import { useEffect, useRef } from 'react';
import { useCall } from '../../../core/http/useCall';
import { createNavigate } from '../../../core/navigation/actions';
import { useOnTopAgain, useRoute } from '../../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { requestStoreRequestAction, requestUpdateRequestAction } from '../requests';

/** Saves the request from a step. A guest is asked to sign in first; after that it is saved automatically. */
export function useSubmit() {
  const dispatch = useAppDispatch();
  const shouldUpdate = !!useRoute<'RequestSeventhStep'>().params?.shouldUpdate;
  const isSignedIn = useAppSelector(({ auth }) => auth.user !== null);
  const { isRunning, send } = useCall();
  const awaitsSignIn = useRef(false);

  const submit = () => {
    if (isRunning) return;
    awaitsSignIn.current = !isSignedIn;
    if (isSignedIn) send(shouldUpdate ? requestUpdateRequestAction() : requestStoreRequestAction());
    else dispatch(createNavigate('QuickLogin'));
  };
  useEffect(() => {
    if (isSignedIn && awaitsSignIn.current) submit();
  });
  // If the guest returns without signing in, a later sign-in must not save the request.
  useOnTopAgain(() => {
    awaitsSignIn.current = false;
  });

  return { shouldUpdate, submit, isSaving: isRunning };
}
