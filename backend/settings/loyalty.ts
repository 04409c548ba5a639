/** Rewards are in sight at once; what most members need less often follows them. */
const dashboard = [
  'userProfile',
  'collectPointsCaption',
  'invoiceRksvScan',
  'couponScan',
  'manualCouponEntry',
  'bountyList',
  'appBanner',
  'contestList',
  'mdGutter',
  'friendInvite',
  'instagramPosting',
  'qrCodeLinkScan',
  'promotionCodeButton',
  'digitalWalletScan',
  'helpSection',
  'pointsExpiryScreen',
  'activityFeed',
  'dashboardButton',
  'userStatus',
];

export const loyalty = {
  loyalty_component_order: dashboard.map((name) => ({ name })),
  coupon: { enabled: true, manual_code_entry: true },
  rksv: { enabled: true, invoice_fallback_enabled: true },
  show_activity_feed: true,
  link_token_enabled: true,
  link_token_whitelist: '^http://localhost(:[0-9]+)?/',
  link_token_name: 'pn_token',
  help_section_json: {
    header: 'So sammelst du Punkte',
    lines: [
      { id: 1, points: 10, description: 'für jeden Euro auf deinem Kassabon' },
      { id: 2, points: 100, description: 'wenn ein Freund deinen Code einlöst' },
      { id: 3, points: 25, description: 'für die Verbindung mit Instagram' },
      { id: 4, points: 10, description: 'für deine Bewertung nach dem Einkauf' },
    ],
    footer: 'Deine Punkte gelten ein Jahr lang.',
  },
  send_points: { minimum_amount: 10, minimum_points_left: 50 },
  favourite_rewards: true,
  enable_reward_quantities: true,
  bounty_details_sticky_footer_layout: true,
  reward_redeem_location_category: '1058',
  redeem_voucher_later: true,
  bounty_list_screen_explanation:
    '<p>Such dir etwas Gutes aus. Eingelöst wird in der Filiale, bei manchen Prämien auch per Post.</p>',
  contest_list_screen_explanation:
    '<p>Jeden Monat verlosen wir Körbe, Kurse und Kleinigkeiten. Viel Glück!</p>',
  attribute_points: { birthday: 50, address: 50 },
  show_language_selector: true,
};
