import type { Pamphlet, Store } from 'kad-contracts/stores';
import { PDFDocument } from 'pdf-lib';
import { catalogueService } from '../catalogue/service';
import { BRAND } from '../gateway/paths';
import { testBackend } from '../testing';
import { webSiteService } from '../web-site/service';
import { storesService } from './service';

const backend = testBackend(catalogueService, storesService, webSiteService);

const ask = (path: string, token: object = backend.asApp()) =>
  backend.call('GET', BRAND + path, { headers: { ...token, ...backend.withKey('API_KEY_KUDO_SAVINGS') } });

test.each([
  ['Gardens', '-33.9363,18.4126', ['1101', '4101', '5101', '2101', '1102']],
  ['Durbanville', '-33.8323,18.6474', ['1104']],
  ['Upington', '-28.4478,21.2561', []],
])('the stores around %s, nearest first', async (_, point, ids) => {
  const { body } = await ask(`/stores?geopoint=${point}&radius=10000`);
  expect(body.response.stores.map(({ identifier }: Store) => identifier)).toEqual(ids);
});

test('the whole list needs no token, a search does, and its point is not recorded', async () => {
  expect((await ask('/stores', {})).status).toBe(200);
  expect((await ask('/stores?geopoint=-33.9363,18.4126', {})).status).toBe(401);
  expect((await ask('/stores?geopoint=north')).status).toBe(400);
  const { body: calls } = await backend.call('GET', '/local/requests?path=stores');
  expect(calls[1].query).toEqual({ geopoint: '***' });
});

test('each leaflet has a cover, a brochure and a PDF of three pages', async () => {
  const leaflets: Pamphlet[] = (await ask('/pamphlets?storeIdentifier=2101')).body.response;
  expect(leaflets).toHaveLength(4);
  for (const { url, imageUrl } of leaflets) {
    const { pathname } = new URL(url);
    const folder = pathname.split('/')[3];
    expect((await backend.call('GET', `/web-site${imageUrl}`)).body).toContain('<svg');
    expect((await backend.call('GET', pathname)).body).toContain('page 3');
    const file = await backend.server.inject(
      `/web-site/leaflets/${folder}/files/assets/common/downloads/${folder}.pdf`,
    );
    expect((await PDFDocument.load(new Uint8Array(file.rawPayload))).getPageCount()).toBe(3);
  }
}, 30_000);
