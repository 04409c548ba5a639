import { getDemoServer } from '~/config/demoServer';
import { createExt } from '~/platform/app-builder';

export const ext = createExt('marivo.fbnewsfeed');

/** The page as everybody sees it on the web. */
export function getPageAddress(pageName: string) {
  const demoServer = getDemoServer();
  return demoServer ? `${demoServer}/web/facebook.html` : `https://www.facebook.com/${pageName}`;
}
