import type { Success } from 'kad-contracts/common';
import * as v from 'valibot';
import { content, type HttpReply, refuse } from '../core/reply';
import { get, post } from '../core/route';
import { text } from '../core/schemas';
import { CUSTOMER } from './profileRoutes';

/** The types that may be uploaded, and how such a file begins, in hex. */
const SIGNATURES = { 'image/jpeg': 'ffd8ff', 'image/png': '89504e47' };

const upload = v.object({
  image: v.pipe(text, v.base64()),
  contentType: v.picklist(['image/jpeg', 'image/png']),
  fileName: text,
});

export const pictureRoutes = [
  get(`${CUSTOMER}/profile-picture`).answers<HttpReply>(({ shop, customer: { picture } }) => {
    const bytes = picture && shop.uploads.read(picture.uploadId);
    return bytes ? content(picture.type, bytes, { 'cache-control': 'no-store' }) : refuse(404, 'There is no picture');
  }),

  post(`${CUSTOMER}/profile-picture-v2`, { key: 'API_KEY_KUDO_SAVINGS', body: upload }).answers<Success>(
    ({ shop, customer, body }) => {
      const bytes = Buffer.from(body.image, 'base64');
      const isOfItsType = bytes.toString('hex', 0, 4).startsWith(SIGNATURES[body.contentType]);
      if (!isOfItsType) refuse(400, `body.image: This is no ${body.contentType}`);
      customer.picture = { uploadId: shop.uploads.save(bytes), type: body.contentType };
      return { success: true };
    },
  ),
];
