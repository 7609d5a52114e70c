/**
 * Cuts the tables out of catalogue text, wraps them in a page with fixed styles, and lets that
 * page tell how tall it is. The height travels as a string: HEIGHT_SCRIPT posts it from inside the
 * page, and readReportedHeight turns it into a limited number.
 */
export const FALLBACK_CONTENT_HEIGHT = 240;
const MAX_CONTENT_HEIGHT = 4000;

/** From the first table's start to the last one's end; empty without a whole table. */
export const extractTableHtml = (text = '') => /<table[\s>][\s\S]*<\/table>/i.exec(text)?.[0] ?? '';

export const containsHtmlTable = (text = '') => extractTableHtml(text) !== '';

/** The markup is the catalogue's, so the policy lets it run nothing and load nothing. */
export const buildTableDocument = (table: string) => `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; style-src 'unsafe-inline'; img-src data:">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
html, body { margin: 0; padding: 0; width: 100%; overflow: hidden; font-family: OpenSans-Regular, 'Open Sans', sans-serif; }
table { width: 100% !important; max-width: 100%; border-collapse: collapse; font-size: 14px; color: #161C23; }
th, td { white-space: normal !important; overflow-wrap: anywhere; word-break: break-word; padding: 8px 4px; text-align: left; }
td { border-top: 1px solid #DFE3E8; }
th { font-family: OpenSans-Bold, 'Open Sans', sans-serif; font-weight: 700 !important; }
</style>
</head>
<body>${table}</body>
</html>`;

/**
 * Posts once at the start and again whenever the body changes size, where ResizeObserver exists.
 * The body's rectangle leaves out its margins, so they are added, and rounding up keeps a fraction
 * of a pixel from being cut off.
 */
export const HEIGHT_SCRIPT = `(function () {
  function post() {
    var style = getComputedStyle(document.body);
    var margins = (parseFloat(style.marginTop) || 0) + (parseFloat(style.marginBottom) || 0);
    window.ReactNativeWebView.postMessage(String(Math.ceil(document.body.getBoundingClientRect().height + margins)));
  }
  post();
  if (window.ResizeObserver) {
    window.__tableResizeObserver = new ResizeObserver(post);
    window.__tableResizeObserver.observe(document.body);
  }
})();
true;`;

/**
 * A message of "5000" is cut to 4000; zero, negatives and text that is no number give undefined.
 */
export function readReportedHeight(message: string): number | undefined {
  const height = Number(message);
  return Number.isFinite(height) && height > 0 ? Math.min(height, MAX_CONTENT_HEIGHT) : undefined;
}
