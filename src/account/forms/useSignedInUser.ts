import { useEffect } from 'react';
import { createNavigationResetToHome } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';

/** The user whose account the screen changes. It is left as soon as nobody is signed in any more. */
export function useSignedInUser() {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.auth.user);
  useEffect(() => {
    if (!user) dispatch(createNavigationResetToHome());
  }, [dispatch, user]);
  return user;
}
