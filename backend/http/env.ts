import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import type { World } from '~/backend/world';

/** What every handler finds in its context. */
export interface Env {
  Bindings: HttpBindings;
  Variables: {
    world: World;
    /** The body as a flat record, also when it came as a JSON:API record or as a form. */
    body: Record<string, unknown>;
  };
}

export type Call = Context<Env>;
