import { buildConfig } from '~/shell/buildConfig';

/** Whether the configuration is built in; any other build fetches it. */
export const isRelease = () => buildConfig.release;
