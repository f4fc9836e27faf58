import type { MatchesQuestion } from './actions';

type Question = Pick<MatchesQuestion, 'matchType' | 'status'>;

/** A package limits neither exact matches nor the list of all homes that the buyer has marked. */
const isLimited = ({ matchType }: Question) => matchType !== null && matchType !== 'TYPE_EXACT_MATCH';

/** A limit below 0 means that there is no limit. */
export const mayLoadMore = (question: Question, limit: number) => limit < 0 || !isLimited(question);

/** Whether the server leaves homes out of a list because of the package. */
export const isCut = (question: Question) => isLimited(question) && question.status === null;

/** How many homes of a list the request's package hides. */
export const hiddenCountOf = (question: Question, limit: number, total = 0) =>
  limit > 0 && isCut(question) ? Math.max(0, total - limit) : 0;
