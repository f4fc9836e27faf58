import { mayHaveArrived, NO_ANSWER, serverRequest } from '../../core/http/request';
import { createNavigationGoBack } from '../../core/navigation/actions';
import type { Thunk } from '../../core/store/store';
import { storeRequestTypes } from '../actions';
import { indexRequest } from '../list/requests';
import { refreshRequest } from '../refresh';
import { updateRequestTypes } from './actions';
import { extractData } from './payload';

const save =
  (isUpdate: boolean): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { request, nav } = getState();
    const { id } = request.store.request;
    // Read now: by the time of a late answer, other screens may stand in the wizard's place.
    const firstStep = nav.routes.at(1);
    return dispatch(
      serverRequest({
        method: isUpdate ? 'put' : 'post',
        path: isUpdate ? `/api/request/${id}` : '/api/request',
        types: isUpdate ? updateRequestTypes : storeRequestTypes,
        body: extractData(request.store, isUpdate),
        staysOnScreen: true,
        timeoutText: NO_ANSWER,
        // It may have arrived all the same, and the user is told to look at the list.
        onFailure: (...failure) => {
          if (mayHaveArrived(...failure)) return isUpdate ? refreshRequest(id!) : indexRequest(1, { isQuiet: true });
        },
        then: () => () => {
          dispatch(indexRequest());
          if (firstStep) dispatch(createNavigationGoBack(firstStep.key));
        },
      }),
    );
  };

export const requestStoreRequestAction = () => save(false);
export const requestUpdateRequestAction = () => save(true);
