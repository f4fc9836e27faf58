/**
 * For a question that a newer one replaces, such as a search: each call gives the signal of a new question and drops
 * the answer to the one before it, which then ends without a word.
 */
export function latestOnly(): () => AbortSignal {
  let asked: AbortController | undefined;
  return () => {
    asked?.abort();
    asked = new AbortController();
    return asked.signal;
  };
}
