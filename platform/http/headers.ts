type HeaderRecord = Record<string, string>;

const isHeaderSet = (headers: HeadersInit): headers is Headers =>
  typeof (headers as Headers).forEach === 'function' && !Array.isArray(headers);

/** Any form of headers as a plain record; a record is given back as it is. */
function toRecord(headers: HeadersInit | undefined): HeaderRecord {
  if (!headers) return {};
  if (Array.isArray(headers)) return Object.fromEntries(headers);
  if (!isHeaderSet(headers)) return headers as HeaderRecord;
  const record: HeaderRecord = {};
  headers.forEach((value, name) => {
    record[name] = value;
  });
  return record;
}

const findNames = (record: HeaderRecord, name: string) =>
  Object.keys(record).filter((key) => key.toLowerCase() === name.toLowerCase());

export const copyHeaders = (headers: HeadersInit | undefined): HeaderRecord => ({
  ...toRecord(headers),
});

/** A header's value, whatever the case of its name. */
export function getHeader(headers: HeadersInit | undefined, name: string): string | undefined {
  const record = toRecord(headers);
  return record[findNames(record, name)[0]];
}

/** Takes a header out in place, whatever the case of its name. */
export function removeHeader(options: RequestInit, name: string): void {
  const record = toRecord(options.headers);
  for (const key of findNames(record, name)) delete record[key];
  options.headers = record;
}

/** Sets a header in place, instead of the same header in another case. */
export function setHeader(options: RequestInit, name: string, value: string): void {
  removeHeader(options, name);
  (options.headers as HeaderRecord)[name] = value;
}
