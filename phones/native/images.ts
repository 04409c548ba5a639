// What phones do with the pictures of the web that their views show.
import type { Phone } from '../types';
import type { View } from './tree';

/** Fresco, Android's picture library, holds about that many in their own size; further ones stay empty. */
const MOST_WHOLE_PICTURES = 40;
/** All that iPhones load from http addresses (`NSAllowsLocalNetworking`): the network around them. */
const LOCAL = /^http:\/\/([^./]+|[^/]+\.local|[\d.]+)(:\d+)?\//;

const addressOf = ({ props }: View) => props.source?.[0]?.uri ?? props.src?.[0]?.uri ?? '';

/** Fresco decodes a picture in its own size, however small it is shown, unless told to "resize" it. */
function findWhole(images: View[]) {
  const whole = images.filter(
    (node) => /^https?:/.test(addressOf(node)) && node.props.resizeMethod !== 'resize',
  );
  return whole.length > MOST_WHOLE_PICTURES && `${whole.length} pictures are held in full size`;
}

function findInsecure(images: View[]) {
  const address = images.map(addressOf).find((uri) => /^http:/.test(uri) && !LOCAL.test(uri));
  return address && `${address} stays empty: iPhones load it from https addresses only`;
}

export function createImages(phone: Phone) {
  let hasReported = false;
  const findFault = phone.os === 'android' ? findWhole : findInsecure;

  return {
    /** Hears of each drawing. */
    draw(nodes: View[]) {
      const fault =
        !hasReported && findFault(nodes.filter(({ viewName }) => viewName === 'RCTImageView'));
      if (!fault) return;
      hasReported = true;
      phone.report('native', fault);
    },
  };
}
