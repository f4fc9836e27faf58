import type { MatchesQuestion } from './actions';

type Question = Pick<MatchesQuestion, 'matchType' | 'status'>;

/** A package limits neither exact matches nor the list of all homes that the buyer has marked. */
const isLimited = ({ matchType }: Question) => matchType !== null && matchType !== 'TYPE_EXACT_MATCH';

/** A limit below 0 means that there is no limit. */
export const mayLoadMore = (question: Question, limit: number) => limit < 0 || !isLimited(question);

/** How many homes of a list the request's package hides. */
export const hiddenCountOf = (question: Question, limit: number, total = 0) =>
  limit > 0 && isLimited(question) && question.status === null ? Math.max(0, total - limit) : 0;
