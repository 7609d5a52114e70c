/**
 * Path prefix on which the route for backup answers is built.
 */
export const ORDERS = '/orders/api/v1/orders';
