/** What a faked `fetch` gives back. */
export const answer = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status });
