/*
 * Lists the reasons a customer can pick when rating a driver, and stores the rating on the order.
 * The same list feeds the answer and the check of incoming codes, so a reason added to it is
 * offered and accepted at once.
 */
import type { Success } from 'kad-contracts/common';
import type { DriverRatingReason, RatingReasonsResponse } from 'kad-contracts/placedOrders';
import * as v from 'valibot';
import { refuse } from '../../core/reply';
import { get, post } from '../../core/route';
import { canEdit } from '../answers';
import { calledOrder } from '../orderGroups';
import { ORDERS } from '../paths';

const reasonsFor = (rating: number, names: string[]): DriverRatingReason[] =>
  names.map((name) => {
    // The code comes from the shown name: "Handled with care" becomes "handled-with-care".
    // Rewording a name therefore changes the code that calls have to send.
    const code = name.toLowerCase().replaceAll(' ', '-');
    return { id: code, code, name, ratings: [rating] };
  });

const reasons = [
  ...reasonsFor(1, ['Friendly', 'On time', 'Handled with care', 'Followed my note']),
  ...reasonsFor(0, ['Unfriendly', 'Late', 'Damaged bags', 'Ignored my note']),
];

const driverRating = v.object({
  rating: v.picklist([0, 1]),
  reasonCodes: v.nullish(v.array(v.picklist(reasons.map(({ code }) => code))), []),
});

export const ratingRoutes = [
  get('/orders/api/v1/product-driver-rating-reasons').answers<RatingReasonsResponse>(() => ({ driver: reasons })),

  post(`${ORDERS}/:id/rating`, { body: v.object({ driverRating }) }).answers<Success>(({ body, ...call }) => {
    const context = calledOrder(call);
    if (!canEdit(context, 'rateDriver')) refuse(409, 'This driver can no longer be rated');
    // Replaces an earlier rating as long as rating is still allowed.
    context.order.driverRating = body.driverRating;
    return { success: true };
  }),
];
