import { toFailure } from '~/extensions/marivo.pelnova/app/services/requests/Failure';

const TOO_MANY_REQUESTS = 429;

/** Whether the backend has said no, which a lost answer or a broken server doesn't. */
export function isRefusal(error: unknown) {
  const status = toFailure(error).payload?.status ?? 0;
  return status >= 400 && status < 500 && status !== TOO_MANY_REQUESTS;
}
