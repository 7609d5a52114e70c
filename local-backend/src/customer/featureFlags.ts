const on = [
  'my-favourites',
  'enable-slot-display-v2',
  'super-app-enable-websockets-v2',
  'super-app-enable-digital-delivery',
  'super-app-enable-bill-payments',
  'return-collections',
  'delivery-not-received',
  'super-app-enable-promo-codes',
  'nimbi-smart-suggestions',
  'nimbi-smart-chat',
  'enable-curavo',
  'enable-v2-payments-orders',
  'enable-v2-payments-refunds',
  'show-order-amendment-edit-products-button',
  'fetch-order-on-ws-established',
  'fetch-orders-on-app-active',
  'navigate-to-home-on-web-view-error',
  'super-app-enable-zephor',
  'KSPlusLifetimeSavingsFeature',
];

const off = ['my-backups', 'enable-amex-app', 'super-app-enable-address-synchronization', 'super-app-enable-v4-cart'];

export const usualFlags = () =>
  Object.fromEntries([...on.map((flag) => [flag, true]), ...off.map((flag) => [flag, false])]);

export const noFlags = () => Object.fromEntries([...on, ...off].map((flag) => [flag, false]));
