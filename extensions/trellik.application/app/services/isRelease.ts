import { buildConfig } from '~/config/buildConfig';

/** Whether the configuration is built in; any other build fetches it. */
export const isRelease = () => buildConfig.release;
