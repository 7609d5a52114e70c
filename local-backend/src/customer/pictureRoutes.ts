import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { typeOf } from '../core/fileTypes';
import { content, type HttpReply, refuse } from '../core/reply';
import { get, post } from '../core/route';
import { text } from '../core/schemas';
import { requireOwnId } from '../gateway/credentials';
import { friendsOf } from '../lists/lists';
import { CUSTOMER } from './paths';

const upload = v.object({
  image: v.pipe(text, v.base64()),
  contentType: v.picklist(['image/jpeg', 'image/png']),
  fileName: text,
});

export const pictureRoutes = [
  get('/customer/customers/:shownId/profile-picture').answers<HttpReply>(({ shop, customer, params }) => {
    const friend = friendsOf(shop, customer).find(({ identifier }) => identifier === params.shownId);
    if (!friend) requireOwnId(customer, params.shownId);
    const { picture } = friend ?? customer;
    const bytes = picture && shop.uploads.read(picture.uploadId);
    return bytes ? content(picture.type, bytes, { 'cache-control': 'no-store' }) : refuse(404, 'There is no picture');
  }),

  post(`${CUSTOMER}/profile-picture-v2`, { key: 'API_KEY_KUDO_SAVINGS', body: upload }).answers<Success>(
    ({ shop, customer, body }) => {
      const bytes = Buffer.from(body.image, 'base64');
      if (typeOf(bytes) !== body.contentType) refuse(400, `body.image: This is no ${body.contentType}`);
      customer.picture = { uploadId: shop.uploads.save(bytes), type: body.contentType };
      return { success: true };
    },
  ),
];
