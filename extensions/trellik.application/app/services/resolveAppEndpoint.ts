import { buildConfig } from '~/config/buildConfig';

/** An address of the app-builder API. The app id may be the placeholder "{appId}". */
export function resolveAppEndpoint(path = '', appId: number | string = ''): string {
  const { serverApiEndpoint } = buildConfig;
  const server = serverApiEndpoint.includes('://')
    ? serverApiEndpoint
    : `https://${serverApiEndpoint}`;
  return `${server}/v1/apps/${appId}/${path}`;
}
