/** Icons that the app shows little without. */
const icons = [
  'loyalty_points_icon',
  'activity_head_tail',
  'activity_purchase',
  'activity_coupon',
  'activity_reward',
  'activity_poll',
  'activity_rating',
  'activity_wallet_transfer',
  'notification_dialog_icon',
  'notification_dialog_bullet_icon',
  'activate_bounty',
  'favourite_reward',
  'congrats_next',
  'send_rating',
  'rating_referral_facebook',
  'rating_referral_google',
  'submit_form',
];

/**
 * Each top-level key is the name of a group, and profiles.ts spreads them into the demo's
 * extensions after auth, application, navigation and loyalty. A group added here under one of
 * those four names would therefore replace the whole earlier one instead of being joined with it.
 * The icons map is built from the list above, where a name serves as both key and file name:
 * submit_form becomes '{F}/icons/submit_form.png'. The success image of u2u_transfer uses the file
 * of loyalty_points_icon as well, so renaming that file touches two places.
 */
export const otherGroups = {
  receipt: {
    take_invoice_photo: true,
    choose_invoice_from_library: true,
    ask_for_product_count: true,
    allow_resubmission: true,
    enable_receipt_archive: true,
    enable_receipt_activity_tab: true,
    show_digital_receipt_list: true,
  },
  locations: {
    places_list_screen_explanation:
      '<p>Frisches Brot ist nie weit: Hier findest du alle Filialen, Cafés und Partner.</p>',
    marker_image: '{F}/map/brezel.png',
    selected_marker_image: '{F}/map/brezel-an.png',
    show_bounties: true,
  },
  'friend-invites': {
    invite_url: '{W}/einladung',
    invitee_accept_points: 100,
    inviter_accept_points: 100,
    redeem_timeout: 7,
    hide_qr_code: false,
    app_invite_image_url: '{F}/einladung.jpg',
  },
  instagram: { enabled_for_app: true, points: 25, page_name: 'tesmar.club' },
  'digital-wallet': { enabled: true },
  'loyalty-card': { definition: { front: { background_images: { key: 'user_status' } } } },
  'appstore-ratings': { prompt_after_reward_redeem: true },
  'user-ratings': { rating_points: 10 },
  firebase: {
    enable_message_logs: true,
    enable_custom_permission_dialogue: true,
    push_permission: { ask_again_after_value: 7, ask_again_after_unit: 'days' },
  },
  facebook: { show_user_generated_content: true },
  'fraud-detection': { send_app_device_id: true },
  u2u_transfer: { send_points: { success_image: '{F}/icons/loyalty_points_icon.png' } },
  'app-assets': {
    images: { congrats_modal: '{F}/gratulation.png' },
    icons: Object.fromEntries(icons.map((name) => [name, `{F}/icons/${name}.png`])),
  },
};
