/*
 * Checks the code of a receipt, finds the shop by its cash register and books the purchase. Most
 * refusals leave the member untouched; the queue register is the exception and notes the receipt.
 * An accepted receipt is noted in usedCodes and then handed to bookPurchase, which books general
 * points and shop points and files a digital receipt.
 */
import { addShopPoints, book } from '~/backend/members/account';
import type { Member } from '~/backend/members/Member';
import type { Place } from '~/backend/places/Place';
import { pointsEvent, type RefusedEvent } from '~/backend/points/PointsEvent';
import type { World } from '~/backend/world';

/** Cash registers that make the server refuse. */
const REFUSALS: Record<string, string> = {
  KFREMD: 'CASHBOX_NOT_FOUND',
  KFALSCH: 'INVALID_SIGNATURE',
  KALT: 'RKSV_EXPIRED',
  KLIMIT: 'THROTTLE_LIMIT_REACHED',
  KNEIN: 'RKSV_CANNOT_REDEEM',
  KFEHLER: 'RKSV_VERIFY_EXCEPTION',
};

/**
 * Reads "12,50" as 12.5. Text that isn't a number gives NaN and so counts as 0, which keeps the
 * sum usable.
 */
const toNumber = (amount: string) => Number(amount.replace(',', '.')) || 0;

/** The fiscal code printed on a receipt: 14 parts, the third names the cash register. */
export function redeemReceipt(world: World, member: Member, receipt: string, hasImage: boolean) {
  const refuse = (code: string): RefusedEvent => ({ success: false, code });
  const parts = receipt.split('_');
  // The German form is told by its semicolons: 11 or 12 of them make 12 or 13 parts.
  const isGerman = [12, 13].includes(receipt.split(';').length);
  if (parts.length !== 14 && !isGerman) return refuse('RKSV_VERIFY_EXCEPTION');

  const register = isGerman ? '' : parts[2];
  if (Object.hasOwn(REFUSALS, register)) return refuse(REFUSALS[register]);
  const isKnown = member.usedCodes.includes(receipt);
  // isKnown was read before this push, so the first try answers "added" and later ones "already in
  // queue".
  if (register === 'KWARTE') {
    member.usedCodes.push(receipt);
    return refuse(isKnown ? 'RKSV_ALREADY_IN_QUEUE' : 'RKSV_ADDED_TO_QUEUE');
  }
  // Refused before the receipt is noted, so that the same one can be sent again with its picture.
  if (register === 'KBILD' && !hasImage) return refuse('RKSV_REQUIRE_IMAGE_VALIDATION');
  if (isKnown) return refuse('ALREADY_REDEEMED');

  const place = world.places.find(({ id }) => `K${id}` === register) ?? world.place('201');
  // Place 201 stands in when no register matches. That is accepted for German receipts and KBILD;
  // any other unmatched register is refused here.
  if (!isGerman && register !== 'KBILD' && `K${place.id}` !== register) {
    return refuse('CASHBOX_NOT_FOUND');
  }
  member.usedCodes.push(receipt);
  // Parts 5 to 9, counted from 0, are the five amounts that make up the total.
  const total = parts.slice(5, 10).reduce((sum, amount) => sum + toNumber(amount), 0);
  return bookPurchase(world, member, place, isGerman ? 0.5 : total);
}

function bookPurchase(world: World, member: Member, { id, name, logo }: Place, total: number) {
  const shop = { title: name, value: Number(id) };
  // Ten points per euro and one shop point per ten points, rounded down: 12.50 gives 125 and 12,
  // the fixed 0.50 of a German receipt gives 5 and 0.
  const points = Math.round(total * 10);
  const shopPoints = Math.floor(points / 10);
  // Counted before the new receipt joins the list, so a member with two receipts gets bon-3.
  // Booking, list entry and answer share this id.
  const receiptId = `bon-${member.digitalReceipts.length + 1}`;
  book(member, {
    message: `Einkauf um ${total.toFixed(2).replace('.', ',')} €`,
    activity_code: 'PURCHASE',
    points,
    shop,
    metadata: { receipt_id: receiptId },
  });
  addShopPoints(member, { ...shop, logo }, shopPoints);
  member.digitalReceipts.unshift({
    id: receiptId,
    image: `${world.url}/files/receipts/${receiptId}.png`,
    total,
    created: new Date().toISOString(),
  });
  return pointsEvent({
    loyalty_points: points,
    shop_points: shopPoints,
    rksv_bon_id: receiptId,
    shop,
  });
}
