import { client } from '~/config/client';
import { getDemoServer } from '~/config/demoServer';

/** What the build writes into the app: its identity, the app-builder API and the kind of build. */
export const buildConfig = {
  appId: client.appId,
  /** Host of the app-builder API; with a scheme where it isn't reached by https. */
  serverApiEndpoint:
    getDemoServer() ?? (process.env.EXPO_PUBLIC_BUILDER_HOST || 'api.platform.tesmar.example'),
  /** Bearer token of the app-builder API. The condition stands here, so that release bundles lack it. */
  authorization:
    process.env.EXPO_PUBLIC_RELEASE === 'false' ? process.env.EXPO_PUBLIC_BUILDER_TOKEN || '' : '',
  /** The configuration is built in; any other build fetches it from the app-builder API. */
  release: process.env.EXPO_PUBLIC_RELEASE !== 'false',
  production: true,

  // For the build tools; the app reads none of these.
  legacyApiEndpoint: 'legacy.platform.tesmar.example',
  offlineMode: false,
  debug: true,
  sanitizeGitDiff: false,
  configurationFilePath: 'config.json',
  workingDirectories: [],
  linkedExtensions: ['./extensions/*'],
  linkedPackages: ['./packages/*'],
  excludePackages: [],
  extensionsJsPath: 'extensions.ts',
  baseAppId: 100,
  cacheFolder: './cached-bundles',
  bundleIdPrefix: '',
  iosBundleId: client.applicationId,
  androidApplicationId: client.applicationId,
  cacheBaseApp: false,
  binaryVersionName: client.version,
  binaryVersionCode: String(client.buildNumber),
  skipNativeDependencies: false,
  skipPreBuildActions: false,
};
