import { mayHaveArrived, NO_ANSWER, serverRequest } from '../../core/http/request';
import { closeDraft, onDraft } from '../../core/navigation/drafts';
import { findRoute } from '../../core/navigation/stack';
import { storeRequestTypes } from '../actions';
import { indexRequest } from '../list/requests';
import { refreshStatistics } from '../matches/requests';
import { refreshRequest } from '../refresh';
import { updateRequestTypes } from './actions';
import { extractData } from './payload';

const save = (isUpdate: boolean) =>
  onDraft('request', (draft) => (dispatch, getState) => {
    const { request } = getState();
    const { id } = request.store.request;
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
          if (isUpdate && findRoute(getState(), 'RequestStatistics')) dispatch(refreshStatistics(id!));
          dispatch(closeDraft(draft));
        },
      }),
    );
  });

export const requestStoreRequestAction = () => save(false);
export const requestUpdateRequestAction = () => save(true);
