/*
 * Gives tests routes to reset the server, change its settings, set faults, edit a member and read
 * the recorded requests. They all work on the one `ServerState` passed in, so a change applies to
 * the requests that follow. The fields of that object are replaced, not the object itself, which
 * other holders may share.
 */
import type { IncomingMessage, Server } from 'node:http';
import { Hono } from 'hono';
import type { Env } from '~/backend/http/env';
import type { Fault } from '~/backend/http/faults';
import { Refusal } from '~/backend/http/refusal';
import type { ServerState } from '~/backend/serverState';
import { merge } from '~/backend/settings/merge';
import { settingsOf } from '~/backend/settings/profiles';
import { World } from '~/backend/world';

/** Later requests come over new connections. */
function closeIdleConnections({ socket }: IncomingMessage) {
  // The server hangs on the socket but is not in its type, hence the cast. The optional call does
  // nothing when there is none.
  (socket as { server?: Server }).server?.closeIdleConnections();
}

/** Lets a test choose the situation it wants to see. */
export function testControls(state: ServerState) {
  const controls = new Hono<Env>();

  controls.post('/reset', (call) => {
    // Members, votes and settings start afresh with the new world; only its URL is carried over.
    state.world = new World(state.world.url);
    state.faults = [];
    state.requests = [];
    return call.json({});
  });

  controls.post('/settings', (call) => {
    const { world, body } = call.var;
    // The profile is applied before the patch, so one request can choose a profile and adjust it.
    // An unknown profile is refused before anything changes.
    if (body.profile) {
      const settings = settingsOf(String(body.profile));
      if (!settings) throw new Refusal(404, 'UNKNOWN_PROFILE');
      world.settings = world.fill(settings);
    }
    if (body.patch) world.settings = merge(world.settings, world.fill(body.patch));
    return call.json(world.settings);
  });

  controls.post('/faults', async (call) => {
    // The list sent replaces the earlier faults, so an empty list clears them.
    state.faults = await call.req.json<Fault[]>();
    closeIdleConnections(call.env.incoming);
    return call.json({});
  });

  controls.post('/member/:key', (call) => {
    const { world, body } = call.var;
    const member = world.member(call.req.param('key'));
    for (const [key, value] of Object.entries(world.fill(body))) {
      // A field goes where it already exists, first in the relationship, then on the member;
      // otherwise it lands on the user. So `points` changes the relationship's balance, and a name
      // found in neither place is added to the user.
      const record = [member.relationship, member].find((each) => key in each) ?? member.user;
      Object.assign(record, { [key]: value });
    }
    return call.json(member);
  });

  controls.get('/requests', (call) => call.json(state.requests));

  return controls;
}
