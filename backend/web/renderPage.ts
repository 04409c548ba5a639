/*
 * Builds a complete HTML document as one string from a page's title, body and optional picture.
 * The title is escaped here, while the body goes in as ready-made HTML. The result still holds
 * `{F}` in its font and picture addresses; nothing here fills it in, so that has to happen before
 * a browser can load them.
 */
import type { WebPage } from '~/backend/data/webPages';

const CSS = `
@font-face { font-family: Rubik; src: url({F}/fonts/Rubik-Regular.ttf); }
@font-face { font-family: Rubik; font-weight: 700; src: url({F}/fonts/Rubik-Bold.ttf); }
* { box-sizing: border-box; }
body { margin: 0; background: #fcf7ef; color: #33241a; font: 16px/1.55 Rubik, system-ui, sans-serif; }
header { background: #9a4518; color: #fff8ee; padding: 14px 20px; font-weight: 700; letter-spacing: .02em; }
main { max-width: 720px; margin: 0 auto; padding: 24px 20px 48px; }
h1 { font-size: clamp(20px, 7vw, 28px); line-height: 1.2; margin: 0 0 16px; hyphens: auto; }
h2 { font-size: 19px; margin: 28px 0 8px; }
h3 { font-size: 15px; margin: 10px 0 0; }
a { color: #9a4518; }
img { display: block; max-width: 100%; border-radius: 16px; }
.lead { width: 100%; aspect-ratio: 16 / 9; object-fit: cover; margin-bottom: 24px; }
.grid { display: grid; grid-template-columns: repeat(auto-fill, minmax(140px, 1fr)); gap: 16px; }
.grid img { width: 100%; aspect-ratio: 1; object-fit: cover; }
.card p { margin: 2px 0 0; color: #6e5a4a; }
.button { display: inline-block; background: #cc7a24; color: #2b1a10; border-radius: 14px; padding: 14px 22px; font-weight: 700; text-decoration: none; }
pre { white-space: pre-wrap; overflow-wrap: anywhere; background: #fff; border-radius: 12px; padding: 14px; font-size: 13px; }
`;

/**
 * Turns five characters into decimal references, so `<` becomes `&#60;` and `&` becomes `&#38;`.
 * One pass does them all, so the ampersands it writes are not escaped again. Both kinds of quotes
 * are covered, so the result also fits inside a quoted attribute.
 */
export function escapeHtml(text: string) {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

/** A whole page; inside the app's own lists it comes without the site's header. */
export function renderPage({ title, body, picture }: WebPage, isEmbedded = false) {
  const lead = picture ? `<img class="lead" src="{F}/scenes/${picture}.jpg" alt="">` : '';
  return `<!doctype html>
<html lang="de"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title><style>${CSS}</style></head>
<body>${isEmbedded ? '' : '<header>Tesmar</header>'}<main>${lead}<h1>${escapeHtml(title)}</h1>${body}</main></body></html>`;
}
