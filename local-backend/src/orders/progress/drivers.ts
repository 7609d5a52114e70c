/*
 * Gives an order its driver and serves the driver's portrait. driverFor chooses between two fixed
 * records and builds the picture's path from the name; the route turns such a path back into the
 * record and draws an SVG in its colours.
 */
import type { Driver } from 'kad-contracts/orders';
import { content, type HttpReply, refuse } from '../../core/reply';
import { get } from '../../core/route';
import type { StoredOrder } from '../orderGroups';

/**
 * Shared by driverFor and the route, so that the paths given out are the ones answered.
 */
const PICTURES = '/orders/drivers';

const rider = { name: 'Themba', registrationNumber: 'CA 482-117', skin: '#7a4a2e', uniform: '#148181' };
const vanDriver = { name: 'Zodwa', registrationNumber: 'CA 906-354', skin: '#a86b45', uniform: '#2e7d32' };

/** `imageURL` is a path; answers put the server's address in front. */
export function driverFor({ serviceOptionId }: Pick<StoredOrder, 'serviceOptionId'>): Driver {
  // Any option other than the sixty-minute one gets the van driver.
  const { name, registrationNumber } = serviceOptionId === 'sixty-min-delivery' ? rider : vanDriver;
  return { name, registrationNumber, imageURL: `${PICTURES}/${name}.svg` };
}

const portrait = ({ skin, uniform }: typeof rider) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">
<path fill="#e3f3f4" d="M0 0h96v96H0z"/>
<path fill="${uniform}" d="M14 96c0-17 14-25 34-25s34 8 34 25z"/>
<path fill="${skin}" d="M40 60h16v12a8 7 0 0 1-16 0z"/>
<ellipse fill="${skin}" cx="48" cy="46" rx="19" ry="21"/>
<path fill="${uniform}" d="M27 38a21 22 0 0 1 42 0h4a2 2 0 0 1 0 4H23a2 2 0 0 1 0-4z"/>
<circle fill="#fff" cx="48" cy="29" r="4"/>
<path stroke="#1f262c" stroke-width="4" stroke-linecap="round" d="M41 48h.1M55 48h.1"/>
<path fill="#fff" d="M41 55h14a7 6 0 0 1-14 0z"/>
</svg>`;

export const driverPictureRoute = get(`${PICTURES}/:file`, { access: 'open' }).answers<HttpReply>(({ params }) => {
  // The file must be a driver's exact name, capital included, followed by ".svg"; anything else
  // gives a 404.
  const driver = [rider, vanDriver].find(({ name }) => `${name}.svg` === params.file);
  return content('image/svg+xml', portrait(driver ?? refuse(404, 'Picture not found')));
});
