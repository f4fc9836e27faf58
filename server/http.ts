import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { Failure } from '../src/core/types';
import type { Account, State } from './state';

export type Env = { Variables: { state: State; caller: Account | null } };
export type Call = Context<Env>;

/** A refusal whose message the app shows as it is. */
export class Refusal extends HTTPException {
  readonly failure: Failure;

  constructor(status: 401 | 403 | 404 | 422, failure: Failure) {
    super(status, { message: failure.message });
    this.failure = failure;
  }
}

export const unauthorised = (more: Partial<Failure> = {}) =>
  new Refusal(401, { message: 'لطفا ابتدا وارد حساب کاربری خود شوید.', ...more });

export const forbidden = (message = 'شما اجازه انجام این کار را ندارید.', more: Partial<Failure> = {}) =>
  new Refusal(403, { message, ...more });

export const notFound = (message = 'مورد درخواستی پیدا نشد.') => new Refusal(404, { message });

/** `errors` names the fields at fault; the first of their texts is the message. */
export const invalid = (errors: Record<string, string>) =>
  new Refusal(422, {
    message: Object.values(errors)[0],
    errors: Object.fromEntries(Object.entries(errors).map(([field, text]) => [field, [text]])),
  });

/** The signed-in caller; a guest is refused. */
export function user(call: Call): Account {
  const caller = call.get('caller');
  if (!caller) throw unauthorised();
  return caller;
}

export const pathId = (call: Call, name = 'id') => Number(call.req.param(name));
