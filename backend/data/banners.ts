/** Pictures that swipe by on the dashboard. */
export interface Banner {
  key: string;
  /**
   * Optional: banner2 comes without dimensions and metadata.
   */
  dimensions?: { width: number; height: number };
  metadata?: { autoplay: boolean; autoplay_timeout: number };
  /**
   * The other keys of an action depend on its open_type: reward_details comes with reward_id,
   * app_screen with shortcut_ids, web_view with url. A slide may have no action, like the fourth
   * of banner1.
   */
  slides: { order: number; image: string; action?: Record<string, unknown> }[];
}

/**
 * The marks {F} and {W} are literal text in these strings, not template slots.
 */
export const banners: Banner[] = [
  {
    key: 'banner1',
    dimensions: { width: 1200, height: 600 },
    metadata: { autoplay: true, autoplay_timeout: 6 },
    slides: [
      {
        order: 1,
        image: '{F}/banners/kipferl.jpg',
        action: { open_type: 'reward_details', reward_id: '1001' },
      },
      {
        order: 2,
        image: '{F}/banners/gewinnspiel.jpg',
        action: { open_type: 'app_screen', shortcut_ids: ['5ddba063d93bc8a01d114cbc'] },
      },
      {
        order: 3,
        image: '{F}/banners/shop.jpg',
        action: { open_type: 'web_view', url: '{W}/shop/' },
      },
      { order: 4, image: '{F}/banners/backstube.jpg' },
    ],
  },
  { key: 'banner2', slides: [{ order: 1, image: '{F}/banners/backschule.jpg' }] },
];
