import { readFileSync } from 'node:fs';
import { packageFile, sourceFile } from '../../core/files';
import { content, type HttpReply, refuse } from '../../core/reply';
import { get } from '../../core/route';

const FONTS = '/payments/fonts';

const faces = new Map([
  ['400', '400Regular'],
  ['700', '700Bold'],
]);

export const fontFaces = [...faces.keys()]
  .map(
    (weight) =>
      `@font-face { font-family: "Open Sans"; font-weight: ${weight}; font-display: swap; src: url(${FONTS}/${weight}); }`,
  )
  .join('\n');

/** A phone's web view has a bridge; a browser's frame has its parent. */
const TELL_APP = `function tellApp(message) {
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(message);
  else parent.postMessage(message, '*');
}`;

/**
 * Sends the page's form and shows the answer in its place. In a browser's frame a form that is submitted the usual way
 * adds an entry to the history, so that the customer's next "back" would do nothing.
 */
const SUBMIT_IN_PLACE = `if (parent !== window) {
  addEventListener('submit', async (event) => {
    event.preventDefault();
    if (document.body.ariaBusy) return;
    document.body.ariaBusy = 'true';
    const body = new URLSearchParams(new FormData(event.target, event.submitter));
    const response = await fetch(event.target.action, { method: 'POST', body }).catch(() => undefined);
    document.body.ariaBusy = null;
    if (!response) return tellApp({ unanswered: event.target.action });
    tellApp({ address: response.url });
    document.open();
    document.write((await response.text()).replace('<head>', '<head><base href="' + response.url + '">'));
    document.close();
  });
}`;

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (mark) => `&#${mark.charCodeAt(0)};`);

/** In a browser the pages stand in a frame without an origin, which may read only what is open to all. */
export const openToFrames = { 'access-control-allow-origin': '*' };

interface Page {
  title: string;
  /** HTML */
  body: string;
  /** Posted to the app when the page has loaded. */
  message?: string;
}

export function page({ title, body, message }: Page) {
  const html = `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${fontFaces}\n${readFileSync(sourceFile('payments/pages/page.css'), 'utf8')}</style>
</head>
<body>
${body}
<script>${TELL_APP}\n${SUBMIT_IN_PLACE}</script>
${message ? `<script>tellApp('${message}');</script>` : ''}
</body>
</html>`;
  return content('text/html; charset=utf-8', html, { 'cache-control': 'no-store', ...openToFrames });
}

const icon = (path: string) => `<svg viewBox="0 0 24 24" aria-hidden="true"><path d="${path}"/></svg>`;

export const icons = {
  lock: icon('M8 11V8a4 4 0 0 1 8 0v3M7 11h10a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-5a2 2 0 0 1 2-2z'),
  bank: icon('M3 9l9-5 9 5zM6 12v5M12 12v5M18 12v5M4 20h16'),
  card: icon('M5 5h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM3 10h18M7 15h3'),
  tick: icon('M6 12.5l4 4 8-9'),
  cross: icon('M7 7l10 10M17 7L7 17'),
};

/** How a page ends. */
export const outcome = (isGood: boolean, heading: string, text: string) => `<main class="outcome" role="status">
<span class="emblem ${isGood ? 'good' : 'bad'}">${isGood ? icons.tick : icons.cross}</span>
<h1>${heading}</h1>
<p>${text}</p>
</main>`;

export const fontRoute = get(`${FONTS}/:weight`, { access: 'open' }).answers<HttpReply>(({ params }) => {
  const face = faces.get(params.weight) ?? refuse(404, 'Font not found');
  const file = readFileSync(packageFile(`@expo-google-fonts/open-sans/${face}/OpenSans_${face}.ttf`));
  return content('font/ttf', file, { 'cache-control': 'max-age=86400', ...openToFrames });
});
