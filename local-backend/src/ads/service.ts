import { HttpReply } from '../core/reply';
import { get } from '../core/route';
import { defineService } from '../core/service';

/** The ad partner counts how often a sponsored product was seen and pressed; its answer is never read. */
export const adsService = defineService({
  name: 'ads',
  routes: [get('/ads/v1/resource/:event/:adId', { access: 'open' }).answers<HttpReply>(() => new HttpReply(204))],
});
