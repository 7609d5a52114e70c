/*
 * Serves catalogue pictures by id. An id is tried first as a photo of the shop's lists, then as a
 * drawing from a table of functions built when the module loads. A drawing is made on its first
 * request and kept in memory for later ones, with the thumbnail stored apart from the full
 * picture.
 */
import * as v from 'valibot';
import { content, type HttpReply, refuse } from '../../core/reply';
import { get } from '../../core/route';
import { readListPhoto } from '../../lists/photos';
import { pageArtwork } from '../../pages/artwork';
import { purseletArtwork } from '../../till/purseletPictures';
import { PERSONAL_OFFER_IMAGE_ID } from '../deals';
import { products, productTitled, shelvedProducts } from '../products';
import { packPicture, smallPackPicture } from './pack';
import { posterPicture } from './poster';
import { factsPicture, servingPicture } from './showpiece';
import { type Artwork, shelfPicture, wordmarkId, wordmarkPicture } from './tiles';

const personalOffer = () =>
  posterPicture(
    {
      headline: 'Treat yourself',
      offer: '2 for R90',
      colour: 'orange',
      isPale: true,
      products: [productTitled('Chocolate Hazelnut Spread')],
    },
    'square',
  );

/**
 * The values are functions, so loading the module draws nothing. Brands and categories repeat in
 * these lists; for a repeated id the Map keeps the last entry.
 */
const artwork = new Map<string, () => string>([
  ...products.map((product): Artwork => [product.imageId, () => packPicture(product)]),
  ...products.map(({ brand }): Artwork => [wordmarkId(brand), () => wordmarkPicture(brand)]),
  ...shelvedProducts
    .flatMap(({ categoryIds }) => categoryIds)
    .map(
      (id): Artwork => [
        `shelf-${id}`,
        () => shelfPicture(shelvedProducts.filter(({ categoryIds }) => categoryIds.includes(id))),
      ],
    ),
  ['granola-served', servingPicture],
  ['granola-facts', factsPicture],
  [PERSONAL_OFFER_IMAGE_ID, personalOffer],
  ...pageArtwork,
  ...purseletArtwork,
]);

const thumbnails = new Map(products.map((product): Artwork => [product.imageId, () => smallPackPicture(product)]));

/**
 * Keyed without the shop, so photos, which are looked up by shop, must stay out of it.
 */
const drawn = new Map<string, string>();

/**
 * Clients may reuse a picture for 86400 seconds, one day, so a changed drawing can take that long
 * to appear.
 */
export const svgReply = (svg: string) => content('image/svg+xml', svg, { 'cache-control': 'public, max-age=86400' });

/** Pictures are vectors, so every size gets the same file. Only a thumbnail is simpler, for lists of many. */
export const pictureRoute = get(['/catalogue/files/:id', '/catalogue/v2/files/:id'], {
  access: 'open',
  query: v.object({ thumbnail: v.optional(v.string()) }),
}).answers<HttpReply>(({ shop, params: { id }, query }) => {
  const photo = readListPhoto(shop, id);
  if (photo) return content(photo.type, photo.bytes);
  // An empty thumbnail value still counts as asking for one. Ids without a thumbnail fall back to
  // the full drawing.
  const small = query.thumbnail === undefined ? undefined : thumbnails.get(id);
  const name = small ? `${id}?thumbnail` : id;
  // The refusal must not return, or its result would be stored and sent as a picture.
  const svg = drawn.get(name) ?? (small ?? artwork.get(id))?.() ?? refuse(404, 'No such picture');
  drawn.set(name, svg);
  return svgReply(svg);
});
