/*
 * Builds the products that are delivered as a top-up or a code. Three tables, one for each way of
 * delivery, pass through the same helper, which parses the text and then overwrites the fields
 * that differ for digital goods; the results are joined into one flat list in the order written.
 */
import type { Product } from '../product';
import { readTable } from './table';

/**
 * The spread comes first so that the fields after it win. The whole of particulars is replaced,
 * not merged, so nothing readTable puts there survives. Row 901 ends up with Veldfone as its
 * Service Provider, copied from the brand column.
 */
const sold = (fulfilmentPattern: Product['particulars']['fulfilmentPattern'], table: string) =>
  readTable(table).map(
    (product): Product => ({
      ...product,
      // Kept off the shelves of best sellers.
      sold: 0,
      particulars: {
        fulfilmentPattern,
        hideBackUps: true,
        attributes: [{ name: 'Service Provider', value: product.brand }],
      },
    }),
  );

/**
 * The pattern belongs to the call, not the row, so a product must sit in the table whose pattern
 * suits it. Prices are in cents and must match the name: Airtime R12 is 1200.
 */
export const digital = [
  ...sold(
    'airtime-direct-top-up',
    `
# Airtime & Vouchers / Airtime Top-ups | digital
> Loaded straight onto the prepaid number that you choose, within seconds.
901 | Veldfone | Airtime R12 | 1200 | card mobile-phone green
902 | Veldfone | Airtime R29 | 2900 | card mobile-phone green
903 | Veldfone | Airtime R110 | 11000 | card mobile-phone green
904 | Sunbird Mobile | Airtime R30 | 3000 | card mobile-phone orange
905 | Sunbird Mobile | Airtime R180 | 18000 | card mobile-phone orange

# Airtime & Vouchers / Data Bundles | digital
> Loaded straight onto the prepaid number that you choose, and valid for 30 days.
906 | Veldfone | Monthly Data 1GB | 8500 | card globe-with-meridians green
907 | Veldfone | Monthly Data 5GB | 24900 | card globe-with-meridians green
908 | Sunbird Mobile | Monthly Data 2GB | 12900 | card globe-with-meridians orange
`,
  ),
  ...sold(
    'airtime-voucher-code',
    `
# Airtime & Vouchers / Airtime Vouchers | digital
> A recharge code for any prepaid number of this network: use it yourself, or pass it on.
909 | Veldfone | Recharge Voucher R55 | 5500 | card admission-tickets green
910 | Sunbird Mobile | Recharge Voucher R20 | 2000 | card admission-tickets orange
`,
  ),
  ...sold(
    'single-use-voucher-code',
    `
# Airtime & Vouchers / Gift Vouchers | digital
> A code that is redeemed once, for its whole value, within three years.
911 | Reelhouse | Gift Voucher R100 | 10000 | card clapper-board red
912 | Reelhouse | Gift Voucher R250 | 25000 | card clapper-board red
913 | Pixel Pier | Gift Voucher R50 | 5000 | card video-game purple
914 | Pixel Pier | Gift Voucher R400 | 40000 | card video-game purple | gone
915 | Long Road | Gift Voucher R1000 | 100000 | card luggage navy
`,
  ),
];
