import { buildConfig } from '~/config/buildConfig';
import { API_ENDPOINT } from '~/config/servers';
import { request } from '~/platform/http';

export const UNAUTHORIZED = 401;
export const FORBIDDEN = 403;
/** Milliseconds. */
const LONGEST_WAIT = 10_000;

/** Of the app settings, which need no login: some servers in between turn everybody away. */
async function areGuestsServed() {
  const address = `${API_ENDPOINT}/clients/${buildConfig.appId}/app-settings/`;
  const { status } = await request(address, { timeoutMs: LONGEST_WAIT });
  return status !== UNAUTHORIZED && status !== FORBIDDEN;
}

/**
 * What a failed check of the session says about the login: that it is no longer good, or nothing.
 * A backend that has turned it away says so with a body of its own.
 */
export async function readVerdict(status: number | undefined, body: unknown) {
  if (Object.keys(body ?? {}).length === 0) return undefined;
  const isRefused =
    status === UNAUTHORIZED ||
    (status === FORBIDDEN && (await areGuestsServed().catch(() => false)));
  return isRefused ? { valid: false } : undefined;
}
