import type { Refusal } from '../../kit/forms/refusal';

/** Whether a sign-in was refused for its password or code. */
export const isWrongSecret = ({ status, answer }: Refusal) => status === 401 && answer.error === 'invalid_credentials';
