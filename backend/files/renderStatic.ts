// Draws the files that can't be SVG: npx tsx backend/files/renderStatic.ts
import { readFileSync, writeFileSync } from 'node:fs';
import { chromium, type Page } from '@playwright/test';
import { drawHeader } from '~/backend/files/brand';
import { drawBanner, drawScene, type SceneName } from '~/backend/files/scene';

/**
 * Relative to the working directory, as is the font's path below, so the script has to start in
 * the project's root.
 */
const FOLDER = 'backend/static';
/**
 * The font travels inside the style as base64, since a page filled by `setContent` has no folder
 * to load it from.
 */
const font = readFileSync(
  'node_modules/@expo-google-fonts/rubik/600SemiBold/Rubik_600SemiBold.ttf',
  'base64',
);
const style = `<style>
@font-face { font-family: Rubik; font-weight: 600; src: url(data:font/ttf;base64,${font}); }
body { margin: 0; font-family: Rubik, sans-serif; }
</style>`;

async function renderHeader(page: Page, name: string, statusBar: number) {
  // `main` opens the page with a scale factor of 3, so 390 by 56 gives a PNG of 1170 by 168, and
  // 44 more for the status bar gives 1170 by 300.
  await page.setViewportSize({ width: 390, height: 56 + statusBar });
  await page.setContent(
    `${style}<style>svg { width: 100%; height: auto; display: block; }</style>${drawHeader(statusBar)}`,
  );
  await page.screenshot({ path: `${FOLDER}/${name}.png`, omitBackground: true });
}

async function renderPdf(
  page: Page,
  name: string,
  title: string,
  rows: [string, string, SceneName][],
) {
  // Without the global flag only the first match changes: the size on the svg tag itself. The
  // room's rect has a width and height of the same form and must keep them.
  const row = ([bread, text, scene]: (typeof rows)[number]) =>
    `<section>${drawScene(scene).replace(/width="\d+" height="\d+"/, 'width="150" height="112"')}<div><h2>${bread}</h2><p>${text}</p></div></section>`;
  await page.setContent(`${style}<style>
    body { padding: 40px; background: #fcf7ef; color: #33241a; } h1 { color: #9a4518; }
    section { display: flex; gap: 20px; align-items: center; margin: 18px 0; } h2, p { margin: 4px 0; } p { font-family: sans-serif; }
    </style><h1>${title}</h1>${rows.map(row).join('')}`);
  await page.pdf({
    path: `${FOLDER}/${name}.pdf`,
    width: '595px',
    height: '842px',
    printBackground: true,
  });
}

/** Four seconds before the oven: the picture comes nearer while steam rises. */
async function renderVideo(page: Page, name: string) {
  await page.setContent('<canvas width="640" height="360"></canvas>');
  // The compiled function calls a helper that the page doesn't have.
  await page.evaluate('globalThis.__name = (value) => value');
  // This function runs in the page and reaches nothing in this module. The drawing therefore goes
  // in as an argument, and the bytes come back as a plain array of numbers, which survives the way
  // back to Node.
  const content = await page.evaluate(
    async (drawing) => {
      const picture = new Image();
      // A bare # in a colour would end the data address, hence the encoding.
      picture.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
      await picture.decode();
      const canvas = document.querySelector('canvas')!;
      const context = canvas.getContext('2d')!;
      const draw = (time: number) => {
        // Grows from 1.07 to 1.19: about 770 by 385 at first, 857 by 428 after four seconds. Both
        // exceed the canvas, so each frame paints over the steam of the last one.
        const zoom = 1.07 + time * 0.03;
        const [width, height] = [720 * zoom, 360 * zoom];
        context.drawImage(picture, (640 - width) / 2, (360 - height) / 2, width, height);
        context.lineWidth = 7;
        context.lineCap = 'round';
        for (const [index, x] of [270, 320, 370].entries()) {
          // A wisp climbs 130 pixels in two seconds, a third of a cycle apart from its neighbour.
          // The sine fades it out at both ends, which hides the jump back down: after one second
          // the middle wisp has a rise of 0.83 and an opacity of 0.25.
          const rise = (time * 0.5 + index / 3) % 1;
          context.strokeStyle = `rgba(255, 253, 248, ${0.5 * Math.sin(rise * Math.PI)})`;
          context.beginPath();
          context.moveTo(x, 230 - rise * 130);
          context.quadraticCurveTo(x + 16, 215 - rise * 130, x, 200 - rise * 130);
          context.quadraticCurveTo(x - 16, 185 - rise * 130, x, 170 - rise * 130);
          context.stroke();
        }
      };
      const recorder = new MediaRecorder(canvas.captureStream(24), {
        mimeType: 'video/mp4;codecs=avc1.42E01E',
        videoBitsPerSecond: 350_000,
      });
      const parts: Blob[] = [];
      recorder.ondataavailable = ({ data }) => parts.push(data);
      // Started without an interval, the recorder hands over its data after `stop` and before the
      // stop event. Only then is `parts` complete.
      const stopped = new Promise((resolve) => {
        recorder.onstop = resolve;
      });
      recorder.start();
      const start = performance.now();
      await new Promise<void>((resolve) => {
        const step = () => {
          const time = (performance.now() - start) / 1000;
          draw(time);
          if (time < 4) requestAnimationFrame(step);
          else resolve();
        };
        step();
      });
      recorder.stop();
      await stopped;
      return [...new Uint8Array(await new Blob(parts).arrayBuffer())];
    },
    drawBanner('cocoa', 'rolling', 'oven', 'wheat'),
  );
  writeFileSync(`${FOLDER}/${name}.mp4`, Buffer.from(content));
}

async function main() {
  // Chromium refuses to run as root with its sandbox on. Where `getuid` doesn't exist, as on
  // Windows, no flag is added.
  const browser = await chromium.launch({
    executablePath: process.env.BROWSER_PATH || '/usr/bin/chromium',
    args: process.getuid?.() === 0 ? ['--no-sandbox'] : [],
  });
  // One page serves all the files, so each step must be awaited before the next replaces its
  // content.
  const page = await browser.newPage({ deviceScaleFactor: 3 });
  await renderHeader(page, 'navigation-bar', 0);
  await renderHeader(page, 'navigation-bar-notch', 44);
  await renderPdf(page, 'brotkarte', 'Unsere Brote', [
    ['Roggenlaib', 'Natursauerteig, 18 Stunden Ruhe, Steinofen.', 'rye-honey'],
    ['Nussbrot', 'Walnüsse und Honig vom Dach.', 'walnut-rose'],
    ['Kürbiskernweckerl', 'Mit steirischen Kürbiskernen.', 'roll-sage'],
    ['Mohnflesserl', 'Handgeflochten.', 'plait-cream'],
    ['Laugenbrezel', 'Mit grobem Salz.', 'pretzel-sky'],
  ]);
  await renderPdf(page, 'bauernbrot', 'Omas Bauernbrot', [
    [
      'Teig',
      '500 g Roggenmehl, 200 g Weizenmehl, 150 g Sauerteig, 14 g Salz, 480 ml Wasser.',
      'wheat-honey',
    ],
    ['Kneten', 'Acht Minuten kneten und zwei Stunden rasten lassen.', 'rolling-sage'],
    ['Backen', 'Bei 230 Grad eine Stunde, bis es hohl klingt.', 'oven-cocoa'],
  ]);
  await renderVideo(page, 'backstube');
  await browser.close();
}

main();
