/**
 * Plain data for the demo's application group. The maintenance and outdated situations in
 * profiles.ts patch maintenance_mode and required_version by these key names, so a renamed key
 * would leave the old one beside it with its old value. Marks such as {F} and {{width}} are
 * ordinary text at this point; nothing in this object fills them in.
 */
export const application = {
  onboarding_slides: [
    {
      key: 'willkommen',
      image: '{F}/onboarding/willkommen.png',
      title: 'Schön, dass du da bist',
      subtitle: 'Tesmar Club',
      text: 'Frisches Brot, kleine Geschenke und alles Neue aus der Backstube.',
      background_image: '{F}/onboarding/hintergrund-1.jpg',
    },
    {
      key: 'punkte',
      image: '{F}/onboarding/punkte.png',
      title: 'Punkte sammeln',
      subtitle: 'Bei jedem Einkauf',
      text: 'Scanne einfach den Code auf deinem Kassabon: Für jeden Euro gibt es 10 Punkte.',
      background_image: '{F}/onboarding/hintergrund-2.jpg',
    },
    {
      key: 'praemien',
      image: '{F}/onboarding/praemien.png',
      title: 'Prämien genießen',
      subtitle: 'Vom Kipferl bis zum Backkurs',
      text: 'Tausche deine Punkte in jeder Filiale gegen etwas Gutes ein.',
      background_image: '{F}/onboarding/hintergrund-3.jpg',
    },
  ],
  available_country_codes: ['AT', 'DE', 'CH', 'IT', 'SI'],
  maintenance_mode: { enabled: false },
  required_version: { enabled: false },
  playstore_url: '{W}/store.html',
  appstore_url: '{W}/store.html',
  resize_image_source_format_string:
    '{B}/resize?url={{url}}&w={{width}}&h={{height}}&t={{transformation}}',
  flurry_analytics_app_start_disabled: true,
};
