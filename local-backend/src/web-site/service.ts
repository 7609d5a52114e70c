import * as v from 'valibot';
import { content, type HttpReply, refuse } from '../core/reply';
import { get } from '../core/route';
import { text } from '../core/schemas';
import { defineService } from '../core/service';
import { escapeHtml, fontFaces } from '../payments/pages/page';
import { leafletIn, PAGE, pagesOf, WEB_SITE } from './leaflets';

const open = { access: 'open' } as const;
const LEAFLET = `${WEB_SITE}/leaflets/:folder` as const;

/**
 * Puts title and body into the HTML as they are. Text from a request has to be escaped by the
 * caller, as the map route does. The aspect ratio reserves each picture's room before it has
 * loaded.
 */
const page = (title: string, body: string) =>
  content(
    'text/html; charset=utf-8',
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
${fontFaces}
body{max-width:640px;margin:auto;padding:0 16px 24px;font:16px/1.5 "Open Sans",sans-serif;color:#212b36}
h1{color:#148181;line-height:1.2}
img{display:block;width:100%;aspect-ratio:${PAGE.width}/${PAGE.height};margin-bottom:16px;border-radius:8px;background:#f4f6f8}
</style>${body}</html>`,
  );

const CAMPAIGN_TERMS = `<h1>Campaign and competition terms</h1>
<h2>Offers</h2><p>An offer holds on the days named with it, while stocks last. We may limit how many one customer can buy. A promo code works once and is not paid out in cash.</p>
<h2>Competitions</h2><p>Anyone aged 18 or more who lives in South Africa may enter, except our staff and their families. Winners are drawn at random and called on the number of their account.</p>
<h2>Prizes</h2><p>A prize cannot be passed on or swapped for money. If we cannot reach a winner within seven days, we draw again.</p>`;

/** The supermarket's public web site. */
export const webSiteService = defineService({
  name: 'webSite',
  routes: [
    get([LEAFLET, `${LEAFLET}/index.html`], open).answers<HttpReply>(({ shop, params: { folder } }) => {
      // Comes first, so that the folder is known to be one of the fixed names before it is written
      // into the HTML.
      const leaflet = leafletIn(folder);
      // Needs just the number of pages and draws none; the browser fetches each picture by its
      // number, counted from 1.
      const pages = pagesOf(shop, leaflet).map(
        (_, index) =>
          `<img alt="${leaflet.name}, page ${index + 1}" src="${WEB_SITE}/leaflets/${folder}/pages/${index + 1}">`,
      );
      return page(leaflet.name, pages.join(''));
    }),

    get(`${LEAFLET}/pages/:number`, open).answers<HttpReply>(({ shop, params }) => {
      // Page 1 is index 0. "0", "4" and "abc" lead to the indexes -1, 3 and NaN, which hold
      // nothing and end in 404.
      const draw = pagesOf(shop, leafletIn(params.folder))[Number(params.number) - 1] ?? refuse(404, 'No such page');
      return content('image/svg+xml', draw());
    }),

    get(`${LEAFLET}/files/assets/common/downloads/:file`, open).answers<HttpReply>(async ({ shop, params }) => {
      const leaflet = leafletIn(params.folder);
      // The file must be named after its folder, as in `braai-season.pdf` within `braai-season`.
      if (params.file !== `${params.folder}.pdf`) refuse(404, 'No such file');
      // Loaded on demand, so the PDF library is not read until somebody asks for a brochure.
      const { pdfOfPictures } = await import('./pdfOfPictures');
      const pictures = pagesOf(shop, leaflet).map((draw) => draw());
      // The pages were drawn in units of `PAGE`, so passing it as the size makes them fill the
      // sheet without scaling.
      return content('application/pdf', await pdfOfPictures(leaflet.name, pictures, PAGE));
    }),

    get(`${WEB_SITE}/campaign-terms`, open).answers<HttpReply>(() => page('Campaign terms', CAMPAIGN_TERMS)),

    get(`${WEB_SITE}/map`, { ...open, query: v.object({ point: text }) }).answers<HttpReply>(({ query }) =>
      page('Map', `<h1>Map</h1><p>A map would show the point <strong>${escapeHtml(query.point)}</strong> here.</p>`),
    ),
  ],
});
