/*
 * Serves the app's forms and takes in what people send through them. The post route appends
 * submissions to the member object, and the submissions route reads that same list back, narrowed
 * to one form.
 */
import { Hono } from 'hono';
import { forms as allForms } from '~/backend/data/forms';
import { sendRecords } from '~/backend/http/answers';
import type { Env } from '~/backend/http/env';
import { findMember, requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID, CLIENT_ID } from '~/backend/ids';

export const forms = new Hono<Env>();

forms.get(`/clients/${APP_ID}/forms/`, (call) => call.json(call.var.world.fill(allForms)));

/** Oldest first: the app shows them the other way round. */
forms.get(`/clients/${APP_ID}/forms/:id/submissions/`, (call) => {
  const own = requireMember(call).submissions.filter(
    ({ formId }) => formId === call.req.param('id'),
  );
  return sendRecords(call, 'marivo.form-builder.formSubmissions', own);
});

/** Pictures and files come as numbered parts beside their field. */
function readValues(body: Record<string, unknown>) {
  // An uploaded File is reduced to its name, so its content is not kept with the submission. Other
  // values pass through unchanged.
  return Object.fromEntries(
    Object.entries(body).map(([key, value]) => [key, value instanceof File ? value.name : value]),
  );
}

forms.post(`/customer-relationships/${CLIENT_ID}/forms/:id/`, (call) => {
  const member = findMember(call);
  const formId = call.req.param('id');
  if (!allForms.some(({ id }) => id === formId)) throw new Refusal(404, 'UNKNOWN_FORM');
  // A caller without a member gets the same empty answer, but nothing is stored. The id is built
  // before the push, so the first submission ends in 1.
  member?.submissions.push({
    id: `einsendung-${member.submissions.length + 1}`,
    formId,
    created: new Date().toISOString(),
    data: readValues(call.var.body),
  });
  return call.json({});
});
