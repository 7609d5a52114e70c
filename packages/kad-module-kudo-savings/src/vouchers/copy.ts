export const MY_VOUCHERS_COPY = {
  screenTitle: 'My Vouchers',
  saveAmount: 'Save 10%',
  saveLocation: 'In-Store',
  scanToRedeem: 'Scan to redeem',
  redeemed: 'Redeemed',
  nextAvailable: 'Next available from {date}.',
  finePrint: {
    purselet: 'Swipe your Kudo Savings card {cardNumber} and scan this voucher to redeem. T&Cs apply.',
    brindle:
      'Swipe your Kudo Savings card {cardNumber} and scan this voucher to redeem. Save up to R200. Redeem once per month.',
  },
} as const;
