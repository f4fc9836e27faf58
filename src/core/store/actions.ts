/** Any action. Its fields are known once the `match` of a creator has recognised it. */
export type Action = { type: string };

/** `type` is narrower than in `Action`. Otherwise the compiler would exclude all actions after a failed `match`. */
export type ActionWith<Fields> = { type: Uppercase<string> } & Fields;

export interface ActionCreator<Args extends unknown[], Fields> {
  (...args: Args): ActionWith<Fields>;
  type: string;
  match: (action: Action) => action is ActionWith<Fields>;
}

/**
 * The creator of an action type, with the fields that its arguments give. Reducers learn the fields from it:
 * `addCase(creator, …)` in `createReducer`, `creator.match(action)` in a plain function.
 */
export function defineAction(type: string): ActionCreator<[], unknown>;
export function defineAction<Args extends unknown[], Fields extends object>(
  type: string,
  fieldsOf: (...args: Args) => Fields,
): ActionCreator<Args, Fields>;
export function defineAction(type: string, fieldsOf?: (...args: unknown[]) => object) {
  const create = (...args: unknown[]) => ({ type, ...fieldsOf?.(...args) });
  return Object.assign(create, { type, match: (action: Action) => action.type === type });
}

/** The usual action: one value, under `data`. */
export const dataAction = <Data>(type: string) => defineAction(type, (data: Data) => ({ data }));

/** Recognises the actions of several creators: for `addMatcher`, or to narrow an action to what they all carry. */
export const isOneOf =
  <Creators extends { (...args: never): Action; type: string }[]>(...creators: Creators) =>
  (action: Action): action is ReturnType<Creators[number]> =>
    creators.some(({ type }) => type === action.type);
