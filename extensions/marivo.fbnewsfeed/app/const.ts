import { getDemoServer } from '~/config/demoServer';

const NAME = 'marivo.fbnewsfeed';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

/** The page as everybody sees it on the web. */
export function getPageAddress(pageName: string) {
  const demoServer = getDemoServer();
  return demoServer ? `${demoServer}/web/facebook.html` : `https://www.facebook.com/${pageName}`;
}
