import { buildConfig } from '~/config/buildConfig';

/** Whether features for production alone run: usage analytics and script updates. */
export const isProduction = () => buildConfig.production;
