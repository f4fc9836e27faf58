/** Returns a function that creates an abort signal and aborts the previous one, so that only the newest call counts. */
export function newestOnly(): () => AbortSignal {
  let newest = new AbortController();
  return () => {
    newest.abort();
    newest = new AbortController();
    return newest.signal;
  };
}
