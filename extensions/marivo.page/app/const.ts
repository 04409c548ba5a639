import { getDemoServer } from '~/config/demoServer';
import { createExt } from '~/platform/app-builder';

export const ext = createExt('marivo.page');

/** Lists of pages. */
export const PAGE_DATA_SCHEMA = ext('Page.GET_PAGES');
/** One page as the backend has written it for the member. */
export const PAGE_SCHEMA = ext('Page.GET_PAGE');

const demoServer = getDemoServer();

/** Shows the PDF of its `pdf_url` with pages that can be turned. */
export const PAGE_TURN_VIEWER_URL = demoServer
  ? `${demoServer}/pdf-viewer/index.html`
  : process.env.EXPO_PUBLIC_PDF_VIEWER_URL || 'https://www.tesmar.example/pdf-viewer/index.html';
