import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Tesmar',
  slug: 'tesmar',
  version: '1.6.1',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single' },
};

export default config;
