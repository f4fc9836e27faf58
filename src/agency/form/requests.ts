import { refetchUser } from '../../account/requests';
import { readAgency } from '../../core/http/readers';
import { mayHaveArrived, serverRequest } from '../../core/http/request';
import { saveOnNewest } from '../../core/http/saveOnNewest';
import type { ChainFailure } from '../../core/http/types';
import { leadHome } from '../../core/navigation/actions';
import { closeDraft, type Draft, isDraftOnTop, onDraft } from '../../core/navigation/drafts';
import type { StoreState, Thunk } from '../../core/store/store';
import { refetchIfShown, refreshShownAgency } from '../requests';
import type { Agency } from '../types';
import {
  createChangeIdAction,
  createResetCreateAgencyPageAction,
  setStoredAgency,
  storeAgencyTypes,
  updateAgencyTypes,
} from './actions';
import { bodyOf, formOf } from './agencyForm';
import { pictureRequests, picturesAfter } from './pictures';
import type { CreatedAgency } from './types';

export const STORE_PATH = '/api/agency';

const managedAgency = ({ auth }: StoreState) => auth.user?.agent?.manage_agencies[0];

/** The form as it was submitted. The answer closes only this form, not what the user has opened in the meantime. */
function submissionOf(state: StoreState, draft: Draft) {
  const { agency: form, edits, stored } = state.agency.create;
  const followUps = pictureRequests(form, stored);

  const close =
    ({ leadsHome }: { leadsHome: boolean }): Thunk =>
    (dispatch, getState) => {
      dispatch(createResetCreateAgencyPageAction());
      dispatch(leadsHome && isDraftOnTop(getState(), draft) ? leadHome() : closeDraft(draft));
    };

  /** Remembers what a failed save has stored, so that the next one does not upload the same pictures again. */
  const keepProgress =
    ({ firstAnswer, done, reason }: ChainFailure<Agency>, created?: CreatedAgency): Thunk =>
    (dispatch) => {
      if (reason === 'cancelled') return;
      if (firstAnswer) {
        dispatch(createChangeIdAction(firstAnswer.id));
        dispatch(setStoredAgency({ ...stored, created, pictures: picturesAfter(done, form, stored) }));
      }
      // The save may have been stored in part, so its result is fetched. After a lost connection the retry does that.
      if (reason === 'connection' || (reason === 'refused' && !firstAnswer)) return;
      dispatch(refetchUser());
      if (form.id !== null && !created) dispatch(refreshShownAgency(form.id));
    };

  return { form, edits, stored, followUps, close, keepProgress };
}

/** Registers the agency in the form, which makes the user an agent and its manager. */
export const requestStoreAgency = () =>
  onDraft('agency', (draft) => (dispatch, getState) => {
    const { form, stored, followUps, close, keepProgress } = submissionOf(getState(), draft);
    const managed = managedAgency(getState());
    if (managed && stored.mayExist) {
      dispatch(createChangeIdAction(managed.id));
      return dispatch(requestUpdateAgency());
    }
    return dispatch(
      serverRequest({
        method: 'post',
        path: STORE_PATH,
        body: bodyOf(form),
        followUps,
        types: storeAgencyTypes,
        then: () => close({ leadsHome: true }),
        onFailure: (failure, error) => () => {
          if (failure.firstAnswer) return dispatch(keepProgress(failure, failure.firstAnswer));
          const isInDoubt = mayHaveArrived(failure, error);
          if (!managed && (isInDoubt || failure.reason === 'connection')) {
            dispatch(setStoredAgency({ ...stored, mayExist: true }));
          }
          // A 403 can mean that an earlier try was stored, although its answer was lost.
          if (isInDoubt || error?.status === 403) dispatch(refetchUser());
        },
      }),
    );
  });

/**
 * Saves the fields that the user has changed, and leaves the others as the server has them. This also finishes a
 * registration that has stopped after its first request.
 */
export const requestUpdateAgency = () =>
  onDraft('agency', (draft) => (dispatch, getState) => {
    const { form, edits, stored, followUps, close, keepProgress } = submissionOf(getState(), draft);
    const { created, mayExist } = stored;
    const path = `${STORE_PATH}/${form.id}`;
    return dispatch(
      saveOnNewest(path, readAgency, updateAgencyTypes, (newest: Agency) =>
        serverRequest({
          method: 'put',
          path,
          body: bodyOf({ ...formOf(newest), ...edits }, newest),
          followUps,
          types: updateAgencyTypes,
          then: (agency) => () => {
            if (created) dispatch(storeAgencyTypes.success(created));
            else dispatch(refetchIfShown(agency.id));
            dispatch(close({ leadsHome: !!(created || mayExist) }));
            // The user's record names the agencies that they manage, and holds their visibility.
            dispatch(refetchUser());
          },
          onFailure: (failure) => keepProgress(failure, created),
        }),
      ),
    );
  });
