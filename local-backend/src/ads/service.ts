import * as v from 'valibot';
import { type Poster, posterPicture, type Slot } from '../catalogue/pictures/poster';
import { svgReply } from '../catalogue/pictures/route';
import { productNamed } from '../catalogue/products';
import { HttpReply } from '../core/reply';
import { get } from '../core/route';
import { queryInteger } from '../core/schemas';
import { defineService } from '../core/service';

const advert: Poster = {
  headline: 'Feel the Fizzwick',
  offer: 'Three bright flavours',
  colour: 'pink',
  products: ['Orange Fizz', 'Lemonade', 'Cream Soda'].map((flavour) => productNamed(`Fizzwick ${flavour} 2 L`)),
  smallPrint: 'Advertisement',
};

function slotFor(ratio: number): Slot {
  if (ratio > 2.8) return 'banner';
  if (ratio > 1.4) return 'landscape';
  return ratio > 0.8 ? 'square' : 'portrait';
}

export const adsService = defineService({
  name: 'ads',
  routes: [
    // The ad partner counts how often a sponsored product was seen and pressed; its answer is never read.
    get('/ads/v1/resource/:event/:adId', { access: 'open' }).answers<HttpReply>(() => new HttpReply(204)),

    get('/ads/v1/test-creative', {
      access: 'open',
      query: v.object({ width: queryInteger(1), height: queryInteger(1) }),
    }).answers<HttpReply>(({ query }) => svgReply(posterPicture(advert, slotFor(query.width / query.height)))),
  ],
});
