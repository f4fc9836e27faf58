/**
 * What a call gets in place of its answer: `offline` breaks the connection, and `silent` never answers. With `lost`,
 * `late` and `cut` the marketplace does what was asked, but then the connection breaks, the answer never comes, or it
 * breaks off. With `bare` the marketplace answers, but its records keep only their id.
 */
export type Reply =
  'offline' | 'silent' | 'lost' | 'late' | 'cut' | 'bare' | { status?: number; body?: unknown; text?: string };

/** Acts as `fetch` does when the network or the server behaves as the reply says. A `text` is sent as it is. */
export async function respond(reply: Reply, signal?: AbortSignal | null): Promise<Response> {
  if (reply === 'offline' || reply === 'lost') throw new TypeError('Failed to fetch');
  if (reply === 'silent' || reply === 'late') {
    signal?.throwIfAborted();
    return new Promise((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason)));
  }
  if (reply === 'cut') return new Response(new ReadableStream({ pull: (body) => body.error(new TypeError('Failed')) }));
  if (reply === 'bare') throw new Error('Only the marketplace has records to bare.');
  const { status = 200, body = {}, text = JSON.stringify(body) } = reply;
  return new Response(text || null, { status, headers: { 'Content-Length': `${new Blob([text]).size}` } });
}

export const bared = async (answer: Response) =>
  Response.json(JSON.parse(await answer.text(), (_, value) => (value?.id === undefined ? value : { id: value.id })));

/** The server's "no", with a message of its own. */
export const refusal = (status: number, message = 'نشد'): Reply => ({ status, body: { message } });

/** What a proxy or a hotel's network answers in the server's place. */
export const notJson: Reply = { text: '<html></html>' };
