/** Makes signals of which each new one aborts the one before: for calls of which only the newest counts. */
export function newestOnly(): () => AbortSignal {
  let newest = new AbortController();
  return () => {
    newest.abort();
    newest = new AbortController();
    return newest.signal;
  };
}
