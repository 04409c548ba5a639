/**
 * A copy of the demo data with this server's own addresses: `{B}` stands for the server,
 * `{F}` for its pictures and files, `{W}` for its web pages.
 */
export function fill<T>(data: T, url: string): T {
  const text = JSON.stringify(data)
    .replaceAll('{B}', url)
    .replaceAll('{F}', `${url}/files`)
    .replaceAll('{W}', `${url}/web`);
  return JSON.parse(text);
}
