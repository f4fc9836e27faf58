import type { Action } from '../store/actions';
import type { AppStore, Dispatch, StoreState, Thunk } from '../store/store';
import { createNavigate, createNavigationClose } from './actions';
import { homeSteps, type Route, type RouteName, requestSteps } from './routes';
import { topRoute } from './stack';

// Each of these forms keeps its values in one branch of the store. But a link or a notification can open the same form
// a second time, above the first. So each opening has a draft of its own: the branch holds the topmost draft,
// `setAside` the others, and each step reads and changes only its own draft.

interface Form {
  branch: string[];
  steps: RouteName[];
}

const forms = {
  home: { branch: ['advertisement', 'store'], steps: homeSteps },
  request: { branch: ['request', 'store'], steps: requestSteps },
  agent: { branch: ['agent', 'create'], steps: ['CreateAgentForm', 'SelectRegionsTab'] },
  agency: { branch: ['agency', 'create'], steps: ['CreateAgencyForm', 'CreateAgencyAddress'] },
} satisfies Record<string, Form>;

type FormName = keyof typeof forms;
const formNames = Object.keys(forms) as FormName[];
const formOf = ({ routeName }: Route) => formNames.find((form) => (forms[form] as Form).steps.includes(routeName));

export interface Draft {
  form: FormName;
  id: string;
}

interface Drafts {
  /** The id of the draft that each form's branch holds. */
  inBranch: Record<FormName, string>;
  setAside: (Draft & { written: unknown })[];
}

const firstDrafts: Drafts = {
  inBranch: { home: 'home', request: 'request', agent: 'agent', agency: 'agency' },
  setAside: [],
};

/** Only `withDrafts` changes this branch. */
export const draftsReducer = (drafts = firstDrafts) => drafts;

type Tree = Record<string, unknown>;
const replaced = (tree: Tree, [key, ...rest]: string[], value: unknown): Tree => ({
  ...tree,
  [key]: rest.length ? replaced(tree[key] as Tree, rest, value) : value,
});

const branchOf = (state: StoreState, form: FormName) =>
  forms[form].branch.reduce<unknown>((tree, key) => (tree as Tree)[key], state);
const withBranch = (state: StoreState, form: FormName, written: unknown) =>
  replaced(state, forms[form].branch, written) as StoreState;
const withSetAside = (state: StoreState, setAside: Drafts['setAside']) => ({
  ...state,
  drafts: { ...state.drafts, setAside },
});

const draftInBranch = ({ drafts }: StoreState, form: FormName): Draft => ({ form, id: drafts.inBranch[form] });

/** Puts a draft into its form's branch, and sets aside the one that was there. */
function bringForward(state: StoreState, { form, id }: Draft, written: unknown): StoreState {
  const { inBranch, setAside } = state.drafts;
  const former = { ...draftInBranch(state, form), written: branchOf(state, form) };
  return {
    ...withBranch(state, form, written),
    drafts: {
      inBranch: { ...inBranch, [form]: id },
      setAside: [...setAside.filter((draft) => draft.id !== id), former],
    },
  };
}

/** The state as the steps of this draft see it: with the draft in its form's branch, if it is still open. */
function seenFrom(state: StoreState, { id }: Draft): StoreState {
  const draft = state.drafts.setAside.find((aside) => aside.id === id);
  return draft ? bringForward(state, draft, draft.written) : state;
}

type DraftAction = Action & { draft?: Draft; beginsDraft?: true };
type Reducer = (state: StoreState | undefined, action: Action) => StoreState;

/** After a navigation: gives a new step its draft, puts the topmost drafts into their branches, drops closed ones. */
function followStack(state: StoreState, action: DraftAction, reducer: Reducer): StoreState {
  let next = state;
  const { routes } = state.nav;
  const top = routes.at(-1)!;
  const form = formOf(top);
  if (form && !top.draft) {
    const draft = action.beginsDraft ? { form, id: top.key } : draftInBranch(state, form);
    if (action.beginsDraft) next = bringForward(next, draft, branchOf(reducer(undefined, action), form));
    next = { ...next, nav: { ...next.nav, routes: [...routes.slice(0, -1), { ...top, draft }] } };
  }
  if (!next.drafts.setAside.length) return next;

  const open = next.nav.routes.flatMap(({ draft }) => draft ?? []);
  next = open.reduce(seenFrom, next);
  return withSetAside(
    next,
    next.drafts.setAside.filter(({ id }) => open.some((draft) => draft.id === id)),
  );
}

/**
 * An action that was dispatched from a draft changes only that draft, not the others of the same form. `concernsAll`
 * recognises the actions that change every draft, such as a sign-out.
 */
export const withDrafts =
  (reducer: Reducer, concernsAll: (action: Action) => boolean) =>
  (state: StoreState | undefined, action: DraftAction): StoreState => {
    let next = reducer(state, action);
    if (!state) return next;

    const isForAll = concernsAll(action);
    const { draft } = action;
    if (draft && !isForAll && draft.id !== state.drafts.inBranch[draft.form]) {
      next = withBranch(next, draft.form, branchOf(state, draft.form));
    }
    const hears = ({ id }: Draft) => isForAll || id === draft?.id;
    if (next.drafts.setAside.some(hears)) {
      const writtenIn = (aside: Draft) => branchOf(reducer(seenFrom(state, aside), action), aside.form);
      next = withSetAside(
        next,
        next.drafts.setAside.map((aside) => (hears(aside) ? { ...aside, written: writtenIn(aside) } : aside)),
      );
    }
    return next.nav === state.nav ? next : followStack(next, action, reducer);
  };

/** The store for the steps of a draft and their thunks: the form's branch holds their draft, wherever it is stored. */
export function storeOfDraft(store: Omit<AppStore, 'subscribe'>, draft: Draft) {
  let last: { state: StoreState; seen: StoreState } | undefined;
  const getState = () => {
    const state = store.getState();
    if (last?.state !== state) last = { state, seen: seenFrom(state, draft) };
    return last.seen;
  };
  const dispatch = ((action: Action | Thunk<unknown>) =>
    typeof action === 'function' ? action(dispatch, getState) : store.dispatch({ draft, ...action })) as Dispatch;
  return { dispatch, getState };
}

/** Runs a thunk on the form's topmost draft. It stays on that draft even if another one is opened before it ends. */
export const onDraft =
  <Result>(form: FormName, thunkOf: (draft: Draft) => Thunk<Result>): Thunk<Result> =>
  (dispatch, getState) => {
    const draft = draftInBranch(getState(), form);
    return storeOfDraft({ dispatch, getState }, draft).dispatch(thunkOf(draft));
  };

/** Runs a thunk on each draft of the form that has a step open. */
export const onOpenDrafts =
  (form: FormName, thunk: Thunk): Thunk =>
  (dispatch, getState) => {
    for (const { draft } of getState().nav.routes) {
      if (draft?.form === form) storeOfDraft({ dispatch, getState }, draft).dispatch(thunk);
    }
  };

/** Opens a step on a new, empty draft. To edit a record, load it into the draft afterwards. */
export const openDraft = <Name extends RouteName>(...step: Parameters<typeof createNavigate<Name>>): DraftAction => ({
  ...createNavigate<Name>(...step),
  beginsDraft: true,
});

/** Whether the screen on top is one of the draft's steps. */
export const isDraftOnTop = (state: StoreState, { id }: Draft) => topRoute(state).draft?.id === id;

/** Closes the steps that are left of a draft, and no other screen. */
export const closeDraft =
  ({ id }: Draft): Thunk =>
  (dispatch, getState) => {
    for (const { key, draft } of getState().nav.routes) if (draft?.id === id) dispatch(createNavigationClose(key));
  };
