import { line, shape } from '~/backend/files/draw';
import { svg } from '~/backend/files/svg';

/**
 * Line icons on a grid of 24, in one colour: the app tints them. A letter in front of each part
 * says how it is drawn: "-" as a line, "*" as a filled shape.
 */
const icons: Record<string, string[]> = {
  address: [
    '-M12 21c-4-4.6-7-8-7-11.5a7 7 0 0 1 14 0C19 13 16 16.4 12 21Z',
    '-M9.5 9.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0',
  ],
  cube: [
    '-M3 8.5h18v12H3zM3 8.5l2-4h14l2 4M12 4.5v16',
    '-M12 8.5C9 8.5 8 3 10.2 3c1.3 0 1.8 2.5 1.8 5.5 0-3 .5-5.5 1.8-5.5C16 3 15 8.5 12 8.5Z',
  ],
  balance: [
    '-M4 8.5h16v11H4zM9 8.5V6.2c0-.7.5-1.2 1.2-1.2h3.6c.7 0 1.2.5 1.2 1.2v2.3M4 13h16M12 12v2.2',
  ],
  bread: [
    '-M3.5 12.5C3.5 8.5 7 6 12 6s8.5 2.5 8.5 6.5c0 1.5-.8 2.2-1.5 2.5v2.5c0 .6-.4 1-1 1H6c-.6 0-1-.4-1-1V15c-.7-.3-1.5-1-1.5-2.5Z',
    '-M9 9.5l1.5 3M13 9l1.5 3',
  ],
  bubble: ['-M4 5.5h16v11h-8.5L7 20.5v-4H4z', '-M8 9.5h8M8 12.5h5'],
  call: [
    '-M5 4h3.5l1.7 4.5-2.2 1.6c1 2.4 3 4.4 5.5 5.6l1.7-2.2L19.8 15v3.6c0 .8-.6 1.4-1.4 1.4C10.6 20 4 13.4 4 5.5 4 4.6 4.4 4 5 4Z',
  ],
  check: ['-M12 3.5a8.5 8.5 0 1 0 0 17a8.5 8.5 0 1 0 0-17M8.2 12.3l2.6 2.6 5-5.4'],
  star: ['-M12 3.5l2.5 5.3 5.8.7-4.3 4 1.2 5.7L12 16.3l-5.2 2.9L8 13.5l-4.3-4 5.8-.7Z'],
  coupon: [
    '-M3.5 7h17v3.2a2 2 0 0 0 0 3.8V17h-17v-3a2 2 0 0 0 0-3.8Z',
    '-M14.5 7v1.5M14.5 11v2M14.5 15.5V17',
  ],
  dot: ['*M12 7.5a4.5 4.5 0 1 0 0 9a4.5 4.5 0 1 0 0-9'],
  dough: ['-M6.5 14.5 14.5 6.5l3 3-8 8ZM16 8l2.5-2.5M8 16l-2.5 2.5', '-M4 20.5h16'],
  gift: [
    '-M4 10.5h16v10H4zM3 7h18v3.5H3zM12 7v13.5',
    '-M12 7C8.5 7 7 5.8 7.3 4.5 7.8 2.5 11 3.2 12 7c1-3.8 4.2-4.5 4.7-2.5C17 5.8 15.5 7 12 7Z',
  ],
  heart: [
    '-M12 20C6 15.8 3.5 12.6 3.5 9.3 3.5 6.6 5.5 5 7.7 5c1.7 0 3.3 1 4.3 2.7C13 6 14.6 5 16.3 5c2.2 0 4.2 1.6 4.2 4.3 0 3.3-2.5 6.5-8.5 10.7Z',
  ],
  instagram: [
    '-M7.5 3.5h9a4 4 0 0 1 4 4v9a4 4 0 0 1-4 4h-9a4 4 0 0 1-4-4v-9a4 4 0 0 1 4-4Z',
    '-M8.3 12a3.7 3.7 0 1 0 7.4 0a3.7 3.7 0 1 0-7.4 0',
    '*M16 7a1 1 0 1 0 2 0a1 1 0 1 0-2 0',
  ],
  more: [
    '*M3.5 12a2 2 0 1 0 4 0a2 2 0 1 0-4 0M10 12a2 2 0 1 0 4 0a2 2 0 1 0-4 0M16.5 12a2 2 0 1 0 4 0a2 2 0 1 0-4 0',
  ],
  newspaper: [
    '-M4 5h13v12.5c0 1.1.9 2 2 2s2-.9 2-2V9h-4',
    '-M4 5v12.5c0 1.1.9 2 2 2h13',
    '-M7 8.5h7v4H7zM7 15.5h7',
  ],
  next: ['-M5 12h14M13 6l6 6-6 6'],
  points: [
    '-M12 3.5a8.5 8.5 0 1 0 0 17a8.5 8.5 0 1 0 0-17',
    '-M12 17V9M12 12.5c-2.2 0-3.3-1.3-3.3-2.8M12 12.5c2.2 0 3.3-1.3 3.3-2.8M12 15.7c-2.2 0-3.3-1.2-3.3-2.7M12 15.7c2.2 0 3.3-1.2 3.3-2.7M12 8.8V7',
  ],
  poll: ['-M20.5 4 3.5 11l5.5 2.3L20.5 4l-8.8 11.2 5 3.3ZM9 13.3V20l2.7-4.8'],
  pretzel: [
    '-M8.2 19.3C9.6 15.5 14.7 14 16 9.8c.9-3.1 4.5-2.6 4.5 1.7 0 4.6-3.7 8-8.5 8s-8.5-3.4-8.5-8c0-4.3 3.6-4.8 4.5-1.7 1.3 4.2 6.4 5.7 7.8 9.5',
  ],
  receipt: ['-M6 3.5h12v17l-2-1.4-2 1.4-2-1.4-2 1.4-2-1.4-2 1.4Z', '-M9 8h6M9 11.5h6M12 15h3'],
  search: ['-M4 10.5a6.5 6.5 0 1 0 13 0a6.5 6.5 0 1 0-13 0M15.3 15.3 20 20'],
  send: ['-M20.5 3.5 3.5 10l7 3 3 7.5ZM10.5 13l4.5-4.5'],
  study: [
    '-M3.5 6C7 5 9.5 5.3 12 7c2.5-1.7 5-2 8.5-1v12.5c-3.5-1-6-.7-8.5 1-2.5-1.7-5-2-8.5-1ZM12 7v12.5',
  ],
  thumbs: [
    '-M3.5 11h3v8.5h-3zM6.5 11.5 10 4.5c1.6 0 2.5 1 2.3 2.5L12 10h6.3c1.2 0 2 1 1.7 2.2l-1.4 5.7c-.2 1-1 1.6-2 1.6H6.5',
  ],
  transfer: ['-M4 8.5h14M14.5 5l3.5 3.5-3.5 3.5M20 15.5H6M9.5 12 6 15.5 9.5 19'],
};

/** Which icon a file shows; the file names are those of the app and its settings. */
const files: Record<string, string> = {
  'theme/address-full': 'address',
  'theme/call': 'call',
  'theme/more-horiz': 'more',
  'shortcuts/newspaper2': 'newspaper',
  'shortcuts/paper-plane-small': 'poll',
  'shortcuts/Unbenannt-1': 'pretzel',
  'shortcuts/bread-silhouette-side-view': 'bread',
  'shortcuts/study': 'study',
  'shortcuts/Cube': 'cube',
  'shortcuts/instagram': 'instagram',
  'shortcuts/bubble': 'bubble',
  'shortcuts/Lob-&-Tadel': 'thumbs',
  'shortcuts/balance': 'balance',
  'shortcuts/backshule': 'dough',
  'icons/loyalty_points_icon': 'points',
  'icons/activity_head_tail': 'dot',
  'icons/activity_purchase': 'receipt',
  'icons/activity_coupon': 'coupon',
  'icons/activity_reward': 'gift',
  'icons/activity_poll': 'poll',
  'icons/activity_rating': 'star',
  'icons/activity_wallet_transfer': 'transfer',
  'icons/notification_dialog_icon': 'bubble',
  'icons/notification_dialog_bullet_icon': 'check',
  'icons/activate_bounty': 'check',
  'icons/favourite_reward': 'heart',
  'icons/congrats_next': 'next',
  'icons/send_rating': 'send',
  'icons/rating_referral_facebook': 'thumbs',
  'icons/rating_referral_google': 'search',
  'icons/submit_form': 'send',
};

const INK = '#33241A';

/** Draws an icon in its field of 24 by 24. */
export function iconShape(name: string, color = INK) {
  return icons[name]
    .map((part) => {
      const d = part.slice(1);
      return part.startsWith('*') ? shape(d, color) : line(d, color, 1.7);
    })
    .join('');
}

/** The icon of a file, named without its ending; nothing when there is none. */
export function drawIcon(file: string) {
  return Object.hasOwn(files, file) ? svg(96, 96, '0 0 24 24', iconShape(files[file])) : undefined;
}
