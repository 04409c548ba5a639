/*
 * Handles receipts in three groups kept on the member: archived photos, uploaded photos and
 * digital receipts. Photos for the first two are stored by the world through `savePhoto`, and the
 * member keeps a record with the result. An upload is answered at once, while its points and the
 * notice follow later from a timer. The info route looks through all three groups for one image.
 */
import { Hono } from 'hono';
import { sendRecords } from '~/backend/http/answers';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { CLIENT_ID } from '~/backend/ids';
import { book } from '~/backend/members/account';
import type { Member } from '~/backend/members/Member';
import { notify } from '~/backend/members/notify';
import { redeemReceipt } from '~/backend/points/redeemReceipt';
import type { World } from '~/backend/world';

/** How long a person looks at an uploaded receipt. */
const CHECKING_TIME = 10_000;

/**
 * Used for both the booking and the notice's text, so the two cannot differ.
 */
const RECEIPT_POINTS = 20;

export const receipts = new Hono<Env>();

receipts.post(`/clients/${CLIENT_ID}/rksv-redeem/`, (call) => {
  const { world, body } = call.var;
  const member = requireMember(call);
  // A missing receipt text is passed on as an empty string, and of the image only whether there is
  // one.
  return call.json(redeemReceipt(world, member, String(body.receipt ?? ''), Boolean(body.image)));
});

/**
 * Expects bare base64 without a data prefix, which is added here. The id takes its number from the
 * uploads stored so far: with 4 in the world, the new photo ends in 5. Without an image it throws,
 * so callers add nothing to their lists.
 */
function savePhoto(world: World, member: Member, image: unknown) {
  if (!image) throw new Refusal(400, 'IMAGE_MISSING');
  return {
    id: `foto-${member.key}-${world.uploads.size + 1}`,
    image: world.saveUpload(`data:image/jpeg;base64,${image}`),
    created: new Date().toISOString(),
  };
}

receipts.post('/receipt/archive/', (call) => {
  const member = requireMember(call);
  // New photos go to the front, so the archive lists the newest first.
  member.archivedReceipts.unshift(savePhoto(call.var.world, member, call.var.body.image));
  return call.json({}, 201);
});

receipts.get('/receipt/archive/', (call) =>
  sendRecords(call, 'marivo.invoice.archivedReceipts', requireMember(call).archivedReceipts),
);

receipts.delete('/receipt/archive/:id/', (call) => {
  const member = requireMember(call);
  const others = member.archivedReceipts.filter(({ id }) => id !== call.req.param('id'));
  // Equal lengths mean that the filter removed nothing, so this member has no such receipt.
  // Another member's receipt id ends here too.
  if (others.length === member.archivedReceipts.length) throw new Refusal(404, 'UNKNOWN_RECEIPT');
  member.archivedReceipts = others;
  return call.body(null, 204);
});

receipts.post('/receipt/upload/', (call) => {
  const { world, body } = call.var;
  const member = requireMember(call);
  // The message "limit" brings about the throttled answer on demand. It returns before the photo
  // is saved, so neither a record nor a timer is left behind.
  if (body.user_message === 'limit') {
    return call.json({ success: false, code: 'RECEIPT_THROTTLE_LIMIT_REACHED', wait: 93784 });
  }
  const photo = savePhoto(world, member, body.image);
  member.uploadedReceipts.push(photo);
  // The points are booked after the answer has gone out, so a balance read right after the upload
  // does not have them yet. `unref` keeps a waiting timer from holding the Node process open.
  setTimeout(() => acceptPhoto(member, photo.id), CHECKING_TIME).unref();
  // A missing count becomes NaN, which is not >= 5, and leads to the plain answer below.
  if (Number(body.product_count) >= 5) {
    const message =
      'Fünf Produkte auf einmal: Dafür bekommst du beim nächsten Einkauf ein Kipferl.';
    return call.json({ actions: { einkauf: { menge: { message } } } }, 201);
  }
  return call.json({}, 201);
});

function acceptPhoto(member: Member, receiptId: string) {
  book(member, {
    message: 'Kassabon geprüft',
    activity_code: 'PURCHASE',
    points: RECEIPT_POINTS,
    metadata: { receipt_id: receiptId },
  });
  notify(member, {
    title: 'Danke für deinen Kassabon',
    text: `Wir haben ihn geprüft und dir ${RECEIPT_POINTS} Punkte gutgeschrieben.`,
  });
}

receipts.get('/receipt/info/:id/', (call) => {
  const { digitalReceipts, archivedReceipts, uploadedReceipts } = requireMember(call);
  // Lookup runs over digital, then archived, then uploaded receipts, and the first match is used.
  const all = [...digitalReceipts, ...archivedReceipts, ...uploadedReceipts];
  const receipt = all.find(({ id }) => id === call.req.param('id'));
  if (!receipt) throw new Refusal(404, 'UNKNOWN_RECEIPT');
  return call.json({ image: receipt.image });
});

receipts.get('/receipt/digital/', (call) =>
  sendRecords(call, 'marivo.invoice.digitalReceipts', requireMember(call).digitalReceipts, 10),
);
