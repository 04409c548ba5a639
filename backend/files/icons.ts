/*
 * Keeps the line icons as bare SVG content and draws them in two ways: as a group to be set into
 * another drawing, or as a complete picture looked up by file name. The lookup takes two steps,
 * from file to icon name and from there to the shapes, so several files can share one icon, as
 * 'bubble' and 'check' do. The keys are typed from the icons themselves, so removing or renaming
 * an icon that a file still uses fails to compile.
 */
import { colors } from '~/backend/files/palette';
import { svg } from '~/backend/files/svg';

/** Line icons on a grid of 24, in one colour: the app tints them. */
const icons = {
  address:
    '<path d="M12 21c4.7-4.6 7-8.2 7-11a7 7 0 1 0-14 0c0 2.8 2.3 6.4 7 11z"/><circle cx="12" cy="10" r="2.5"/>',
  bread:
    '<path d="M3 11.5C3 8.5 7 6.5 12 6.5s9 2 9 5c0 1.6-.9 2.6-2 3v2a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 16.5v-2c-1.1-.4-2-1.4-2-3z"/><path d="m8.5 9.5 1.7 2.5M12.5 9l1.7 2.5M16.3 9.5l1.3 2"/>',
  briefcase:
    '<rect x="3" y="7.5" width="18" height="12.5" rx="2"/><path d="M8.5 7.5V6a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v1.5M3 12.5c2.7 1.3 5.7 2 9 2s6.3-.7 9-2M12 13.5v2"/>',
  bubble:
    '<path d="M20.5 11.5c0 4.1-3.8 7.5-8.5 7.5-1.1 0-2.2-.2-3.2-.5L4 20l1.3-3.8a7 7 0 0 1-1.8-4.7C3.5 7.4 7.3 4 12 4s8.5 3.4 8.5 7.5z"/><path d="M8.5 11.5h.01M12 11.5h.01M15.5 11.5h.01"/>',
  call: '<path d="M8.5 4H5.6A1.6 1.6 0 0 0 4 5.8 16 16 0 0 0 18.2 20a1.6 1.6 0 0 0 1.8-1.6v-2.9l-4-1.6-1.9 1.9a12.5 12.5 0 0 1-5.9-5.9L10.1 8z"/>',
  check: '<path d="M12 3.5a8.5 8.5 0 1 0 0 17a8.5 8.5 0 1 0 0-17M8.2 12.3l2.6 2.6 5-5.4"/>',
  coupon:
    '<path d="M3.5 7h17v3.2a2 2 0 0 0 0 3.8V17h-17v-3a2 2 0 0 0 0-3.8ZM14.5 7v1.5M14.5 11v2M14.5 15.5V17"/>',
  dot: '<path fill="currentColor" stroke="none" d="M12 7.5a4.5 4.5 0 1 0 0 9a4.5 4.5 0 1 0 0-9"/>',
  gift: '<path d="M4 8.5h16v4H4zM5.5 12.5h13V20h-13zM12 8.5V20"/><path d="M12 8.5C9 8.5 7.5 7.3 7.5 5.8c0-1.3 1-2.1 2-2.1 1.8 0 2.5 2.2 2.5 4.8 0-2.6.7-4.8 2.5-4.8 1 0 2 .8 2 2.1 0 1.5-1.5 2.7-4.5 2.7z"/>',
  hat: '<path d="M7 20v-5.3a4.2 4.2 0 0 1-.3-8.2 5.5 5.5 0 0 1 10.6 0 4.2 4.2 0 0 1-.3 8.2V20z"/><path d="M7 16.8h10M10 11v2.5M14 11v2.5"/>',
  heart:
    '<path d="M12 20C6 15.8 3.5 12.6 3.5 9.3 3.5 6.6 5.5 5 7.7 5c1.7 0 3.3 1 4.3 2.7C13 6 14.6 5 16.3 5c2.2 0 4.2 1.6 4.2 4.3 0 3.3-2.5 6.5-8.5 10.7Z"/>',
  instagram:
    '<rect x="3.5" y="3.5" width="17" height="17" rx="5"/><circle cx="12" cy="12" r="4"/><path d="M16.9 7.1h.01"/>',
  more: '<path stroke-width="3" d="M5.5 12h.01M12 12h.01M18.5 12h.01"/>',
  newspaper:
    '<path d="M4 6.5a1.5 1.5 0 0 1 1.5-1.5H16.5A1.5 1.5 0 0 1 18 6.5V19H6a2 2 0 0 1-2-2z"/><path d="M18 9.5h2.5V17a2 2 0 0 1-2 2H16"/><path d="M7.5 8.5h7v3.5h-7zM7.5 15.5h7"/>',
  next: '<path d="M5 12h14M13 6l6 6-6 6"/>',
  points:
    '<path d="M12 3.5a8.5 8.5 0 1 0 0 17a8.5 8.5 0 1 0 0-17M12 17V9M12 12.5c-2.2 0-3.3-1.3-3.3-2.8M12 12.5c2.2 0 3.3-1.3 3.3-2.8M12 15.7c-2.2 0-3.3-1.2-3.3-2.7M12 15.7c2.2 0 3.3-1.2 3.3-2.7M12 8.8V7"/>',
  poll: '<path d="M20.5 3.5 3.5 10.2l6.8 3.5 3.5 6.8z"/><path d="m20.5 3.5-10.2 10.2"/>',
  pretzel:
    '<path d="M7.2 17.5C9.5 15.7 11.6 14.1 12.7 12 14.5 8.8 15 5.2 17.9 5.2 20.8 5.2 21.9 8.2 21.2 11.1 20.3 15.5 16.6 19.3 12 19.3S3.7 15.5 2.8 11.1C2.1 8.2 3.2 5.2 6.1 5.2 9 5.2 9.5 8.8 11.3 12c1.1 2.1 3.2 3.7 5.5 5.5"/>',
  receipt: '<path d="M6 3.5h12v17l-2-1.4-2 1.4-2-1.4-2 1.4-2-1.4-2 1.4ZM9 8h6M9 11.5h6M12 15h3"/>',
  search: '<path d="M4 10.5a6.5 6.5 0 1 0 13 0a6.5 6.5 0 1 0-13 0M15.3 15.3 20 20"/>',
  send: '<path d="M20.5 3.5 3.5 10l7 3 3 7.5ZM10.5 13l4.5-4.5"/>',
  star: '<path d="m12 3.5 2.6 5.3 5.9.9-4.3 4.1 1 5.9L12 16.9l-5.2 2.8 1-5.9L3.5 9.7l5.9-.9z"/>',
  thumbs:
    '<path d="M7.5 10.5 11 3.5c1.5 0 2.5 1 2.5 2.5V9h5a2 2 0 0 1 2 2.3l-1.1 7a2 2 0 0 1-2 1.7H7.5z"/><path d="M7.5 10.5h-4V20h4"/>',
  transfer: '<path d="M4 8.5h14M14.5 5l3.5 3.5-3.5 3.5M20 15.5H6M9.5 12 6 15.5 9.5 19"/>',
};

/** Which icon a file shows; the file names are those of the app and its settings. */
const files: Record<string, keyof typeof icons> = {
  'theme/address-full': 'address',
  'theme/call': 'call',
  'theme/more-horiz': 'more',
  'shortcuts/newspaper2': 'newspaper',
  'shortcuts/paper-plane-small': 'poll',
  'shortcuts/Unbenannt-1': 'pretzel',
  'shortcuts/bread-silhouette-side-view': 'bread',
  'shortcuts/study': 'star',
  'shortcuts/Cube': 'gift',
  'shortcuts/instagram': 'instagram',
  'shortcuts/bubble': 'bubble',
  'shortcuts/Lob-&-Tadel': 'thumbs',
  'shortcuts/balance': 'briefcase',
  'shortcuts/backshule': 'hat',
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

/** Draws an icon in its field of 24 by 24. */
export function iconShape(name: keyof typeof icons, color: string, opacity = 1) {
  // The colour is set once on the group, and the strokes take it through currentColor. 'dot' has a
  // filling and no stroke, but asks for currentColor too and so follows along. The other
  // attributes are inherited as well, so an icon names only what differs, such as the stroke width
  // of 3 in 'more'. Strokes with a length of .01 show as round dots because of the round line
  // ends. The opacity belongs to the group as a whole, so crossing strokes don't look denser where
  // they meet.
  return `<g color="${color}" opacity="${opacity}" fill="none" stroke="currentColor" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${icons[name]}</g>`;
}

/** The icon of a file, named without its ending; nothing when there is none. */
export function drawIcon(file: string) {
  // The check looks at own keys only. A plain lookup of a name like 'constructor' would find
  // something every object inherits, and the word undefined would end up in the drawing. Names
  // have to match exactly, with folder and without ending: 'theme/call' gives a picture,
  // 'theme/call.png' gives undefined, which the caller has to handle. The picture is four times
  // the grid, 96 for 24, so a stroke of 1.8 comes out 7.2 wide.
  if (!Object.hasOwn(files, file)) return undefined;
  return svg(96, 96, '0 0 24 24', iconShape(files[file], colors.ink));
}
