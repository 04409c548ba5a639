import type { Fault } from '~/backend/http/faults';
import type { World } from '~/backend/world';

/** One entry of the request log. */
export interface LoggedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
}

/** What belongs to a server for as long as it runs. */
export interface ServerState {
  world: World;
  faults: Fault[];
  requests: LoggedRequest[];
}
