import { maskAddress } from './maskAddress';

test.each([
  ['/customer/customers/1/customer-profile/v2/secret?t=1', '/customer/customers/1/customer-profile/v2/***?t=1'],
  ['/orders/ws/v3/events?userId=1&token=secret&storeIds=1', '/orders/ws/v3/events?userId=1&token=***&storeIds=1'],
  ['/maps/api/geocode/json?latlng=-33.98,18.46&key=secret', '/maps/api/geocode/json?latlng=***&key=***'],
  ['/gateway/tokens?refreshToken=secret', '/gateway/tokens?refreshToken=***'],
  ['/catalogue/api/v1/products/min?productIds=1,2', '/catalogue/api/v1/products/min?productIds=1,2'],
])('%s is logged as %s', (address, logged) => {
  expect(maskAddress(address)).toBe(logged);
});
