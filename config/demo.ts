import { addShowcase } from './addShowcase';
import { copyConfiguration } from './copyConfiguration';
import type { ConfigurationDocument } from './document';

/** Where the stand-in server answers for the client's and the platform's own servers. */
const DEMO_ADDRESSES: readonly (readonly [RegExp, string])[] = [
  [/https:\/\/[a-z]+\.platform\.tesmar\.example/g, ''],
  [/https:\/\/files\.tesmar\.example/g, '/files'],
  [/https:\/\/feeds\.tesmar\.example/g, '/feeds'],
  [/https:\/\/shop\.tesmar\.example\/membershopi\/index\.php/g, '/web/shop/'],
  [/https:\/\/www\.tesmar\.example/g, '/web'],
  [/https:\/\/www\.instagram\.com\/tesmar\//g, '/web/instagram.html'],
];

/** The configuration of demo builds: with the showcase, and all its servers played by one. */
export function readDemoConfiguration(server: string): ConfigurationDocument {
  const document = copyConfiguration();
  addShowcase(document);
  return JSON.parse(
    DEMO_ADDRESSES.reduce(
      (text, [address, path]) => text.replace(address, server + path),
      JSON.stringify(document),
    ),
  );
}
