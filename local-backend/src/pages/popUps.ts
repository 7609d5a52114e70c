/*
 * Serves the in-app pop-ups and accepts the report that one was seen. The offers are a fixed
 * table: the customer whose uid is held in the shop's pages state gets it, and others get an empty
 * list.
 */
import type { Success } from 'kad-contracts/common';
import type { InAppPopup, PopUpsResponse } from 'kad-contracts/pages';
import * as v from 'valibot';
import { originOf } from '../core/origin';
import { get, post } from '../core/route';
import { text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { requireOwnId } from '../gateway/credentials';
import { posterId } from './artwork';

const popUps: InAppPopup[] = [
  {
    active: true,
    counter: 5,
    startingOn: '2024-01-01T00:00:00.000Z',
    isForCallToAction: true,
    id: '65b0c0de00000000000f0001',
    name: 'Weekend braai',
    imageId: posterId('braai', 'square'),
    header: 'Light the fire',
    message: 'Charcoal, wors and cold drinks, at your door before the coals are ready.',
    callToAction: 'Shop the Braai',
    closeButton: 'Maybe Later',
    deepLinkType: 'merchandising-screen',
    merchandisingId: 'braai',
  },
];

/**
 * The audience is seeded by pagesService with the uid of customer 7.
 */
const popUpsFor = (shop: Shop, customer: Customer) => (customer.uid === shop.state.pages.popUpAudience ? popUps : []);

/**
 * The choice goes by the customer that the request resolves to, not by the ids in the path. The
 * icon's address needs the origin from the request headers, so it is added to a copy of each
 * pop-up for each reply.
 */
export const popUpRoutes = [
  get('/pages/api/v2/popup/user/:customerId/device/:deviceId/active').answers<PopUpsResponse>(
    ({ shop, customer, headers }) => ({
      popUps: popUpsFor(shop, customer).map((popUp) => ({
        ...popUp,
        icon: `${originOf(headers)}/catalogue/files/${popUp.imageId}`,
      })),
    }),
  ),

  // The app itself counts the showings, so the report changes nothing.
  post('/pages/api/v1/popup/viewed-save', {
    body: v.object({ popUpId: text, userId: v.nullish(v.string()) }),
  }).answers<Success>(({ customer, body }) => {
    requireOwnId(customer, body.userId);
    return { success: true };
  }),
];
