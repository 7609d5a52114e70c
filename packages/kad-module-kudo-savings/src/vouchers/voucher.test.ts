import {
  availableVoucher,
  getActiveKudoSavingsCardNumber,
  getDefaultOpenBrand,
  getNextAvailableCopy,
  mapVouchersResponse,
  sortRedeemedLast,
  unwrapVouchersResponse,
  type Voucher,
} from './voucher';

const both = {
  segments: [
    { brand: 'tollmark', barcode: '1' },
    { brand: 'brindle', barcode: '' },
    { brand: 'BRINDLE', barcode: '2' },
    { brand: 'brindle', barcode: '3' },
  ],
  purselet: { purseletBarcode: '4', purseletTotal: 0 },
};

test.each([
  ['in a wrapper', { response: both }, ['purselet 4 R0.00', 'brindle 2 undefined']],
  ['beside an empty wrapper', { ...both, response: null }, ['purselet 4 R0.00', 'brindle 2 undefined']],
  ['without a total', { purselet: { purseletBarcode: '4', purseletTotal: null } }, ['purselet 4 undefined']],
  ['without a code', { purselet: { purseletTotal: 12 }, segments: null }, []],
])('vouchers %s', (_case, body, expected) => {
  const vouchers = mapVouchersResponse(unwrapVouchersResponse(body));
  expect(vouchers.map(({ brand, code, balance }) => `${brand} ${code} ${balance}`)).toEqual(expected);
});

test('the wanted voucher opens, but a redeemed one stands last and never opens', () => {
  const purselet = availableVoucher('purselet', '1');
  const brindle = availableVoucher('brindle', '2');
  const redeemed: Voucher = { ...purselet, status: 'redeemed' };
  expect(getDefaultOpenBrand([purselet, brindle], 'brindle')).toBe('brindle');
  expect(getDefaultOpenBrand([redeemed, brindle], 'purselet')).toBe('brindle');
  expect(sortRedeemedLast([redeemed, brindle])).toEqual([brindle, redeemed]);
});

test('the fine print names the first active card, else the first', () => {
  const stopped = { cardNumber: '1', active: false };
  const numberOf = (...cards: (typeof stopped)[]) => getActiveKudoSavingsCardNumber({ loyaltyCards: { cards } });
  expect([numberOf(stopped, { cardNumber: '2', active: true }), numberOf(stopped), numberOf()]).toEqual(['2', '1', '']);
});

test('a value is put into the copy as it is', () => {
  expect(getNextAvailableCopy('$&')).toBe('Next available from $&.');
});
