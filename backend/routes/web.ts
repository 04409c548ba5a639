import { Hono } from 'hono';
import { webPages } from '~/backend/data/webPages';
import type { Call, Env } from '~/backend/http/env';
import { escapeHtml, renderPage } from '~/backend/web/renderPage';
import { cmsItemScript, dashboardScript } from '~/backend/web/scripts';

/** The club's web site and the other pages that the app opens. */
export const web = new Hono<Env>();

const sendPage = (call: Call, ...page: Parameters<typeof renderPage>) =>
  call.html(call.var.world.fill(renderPage(...page)));

web.get('/dashboard/', (call) =>
  sendPage(call, {
    title: 'Übersicht für Filialleiter',
    body: `<pre id="values"></pre><script>${dashboardScript}</script>`,
  }),
);

web.get('/pdf-viewer/index.html', (call) => {
  const address = call.req.query('pdf_url') ?? '';
  return call.html(
    `<!doctype html><title>PDF</title><style>html,body,embed{margin:0;width:100%;height:100%;border:0}</style><embed type="application/pdf" src="${escapeHtml(address)}">`,
  );
});

/** Links that open the app; a browser without it comes here. */
web.get('/l', (call) =>
  sendPage(call, {
    title: 'Weiter in der App',
    picture: 'shopfront-honey',
    body: '<p>Dieser Link öffnet den Tesmar Club auf deinem Telefon.</p>',
  }),
);

/** Shows one of the club's courses with what it learns from the app. */
web.get('/web/cms-item.html', (call) => {
  const isWhole = call.req.query('screen') === 'details';
  const links =
    '<p><a class="button" id="inside">Alle Kurse</a></p><p><a href="#" id="outside">Rezept im Browser öffnen</a></p>';
  const page = {
    title: 'Kurs',
    picture: isWhole ? 'rolling-sky' : undefined,
    body: `<p id="termin"></p><p><span id="user"></span> <span id="field"></span></p><p><small id="language"></small> <small id="token"></small></p>${isWhole ? links : ''}<script>${cmsItemScript}</script>`,
  };
  return sendPage(call, page, true);
});

/** Shows what the app has put into the address. */
web.get('/web/platzhalter/:name?', (call) => {
  const name = escapeHtml(call.req.param('name') ?? 'unbekannter Gast');
  const mail = escapeHtml(call.req.query('mail') ?? '');
  return sendPage(call, { title: 'Hallo!', body: `<p>Du bist ${name}.</p><p>${mail}</p>` });
});

web.get('/web/*', (call) => {
  const page = webPages[call.req.path.replace('/web/', '')];
  return page ? sendPage(call, page) : call.notFound();
});
