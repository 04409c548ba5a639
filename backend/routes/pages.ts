/*
 * Lists the app's pages and serves single ones. The list is open to guests and can be narrowed by
 * group, while a single page needs a member, whose name and points may be written into it. Both
 * routes pass their pages through the world's `fill` before answering.
 */
import { Hono } from 'hono';
import { pages as allPages } from '~/backend/data/pages';
import { sendRecord, sendRecords } from '~/backend/http/answers';
import type { Env } from '~/backend/http/env';
import { allowGuests, requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID } from '~/backend/ids';

export const pages = new Hono<Env>().basePath(`/clients/${APP_ID}`);

pages.get('/app-page/', allowGuests, (call) => {
  const group = call.req.query('group_id');
  const items = allPages.filter((page) => !group || page.group === group);
  return sendRecords(call, 'marivo.page.Page.GET_PAGES', call.var.world.fill(items));
});

/** The member's own version of a page. */
pages.get('/app-page/:id/', (call) => {
  const { user, relationship } = requireMember(call);
  const page = allPages.find(({ id }) => id === call.req.param('id'));
  if (!page) throw new Refusal(404, 'UNKNOWN_PAGE');
  const letter = `<p>Liebe Grüße aus der Backstube, ${user.first_name}!</p><p>Auf deinem Konto liegen gerade <b>${relationship.points} Punkte</b>. Danke, dass du zu uns kommst.</p>`;
  // The letter goes into a copy because `allPages` is shared between requests. Writing to the page
  // itself would show one member's letter to others.
  const own = page.user_specific ? { ...page, info: letter } : page;
  return sendRecord(call, 'marivo.page.Page.GET_PAGE', call.var.world.fill(own));
});
