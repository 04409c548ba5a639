import { buildConfig } from '~/config/buildConfig';
import { API_ENDPOINT } from '~/config/servers';
import { request } from '~/platform/http';

export const UNAUTHORIZED = 401;
export const FORBIDDEN = 403;
/** Milliseconds. */
const LONGEST_WAIT = 10_000;

/** Told by the app settings, which need no login: some servers in between turn everybody away. */
async function areGuestsServed() {
  const address = `${API_ENDPOINT}/clients/${buildConfig.appId}/app-settings/`;
  return (await request(address, { timeoutMs: LONGEST_WAIT })).ok;
}

/**
 * What a failed check of the session says about the login: that it is no longer good, or nothing.
 * A backend that has turned it away says so with a body of its own, and goes on serving guests.
 */
export async function readVerdict(status: number | undefined, body: unknown) {
  const isRefusal = status === UNAUTHORIZED || status === FORBIDDEN;
  if (!isRefusal || Object.keys(body ?? {}).length === 0) return undefined;
  return (await areGuestsServed().catch(() => false)) ? { valid: false } : undefined;
}
