import type { User } from 'kad-contracts/gateway';
import type { PerhapsWrapped, Vouchers } from 'kad-contracts/till';
import { VoucherBrand } from '../constants';
import { formatCardNumberToFourDigitsSpaces } from '../format/cardNumber';
import { formatRandAmount } from '../format/money';
import { MY_VOUCHERS_COPY } from './copy';

const VoucherStatus = { Available: 'available', Redeemed: 'redeemed' } as const;
type VoucherStatus = (typeof VoucherStatus)[keyof typeof VoucherStatus];

export interface Voucher {
  /** The brand: a customer has one voucher of each at most. */
  id: VoucherBrand;
  brand: VoucherBrand;
  status: VoucherStatus;
  code: string;
  qrValue: string;
  /** Of the loyalty card, for the fine print. */
  cardNumber: string;
  /** Formatted; of the Purselet voucher only. */
  balance?: string;
  finePrint?: string | null;
  nextAvailableFrom?: string;
}

export const unwrapVouchersResponse = (body?: PerhapsWrapped<Vouchers>): Vouchers => body?.response ?? body ?? {};

export function mapVouchersResponse({ purselet, segments }: Vouchers): Voucher[] {
  const vouchers: Voucher[] = [];

  if (purselet?.purseletBarcode) {
    const { purseletBarcode: code, purseletTotal, footerText: finePrint } = purselet;
    const balance = purseletTotal == null ? undefined : formatRandAmount(purseletTotal, true);
    vouchers.push({ ...availableVoucher(VoucherBrand.Purselet, code), balance, finePrint });
  }
  const segment = segments?.find(({ brand, barcode }) => barcode && brand?.toLowerCase() === VoucherBrand.Brindle);
  if (segment?.barcode) {
    vouchers.push({ ...availableVoucher(VoucherBrand.Brindle, segment.barcode), finePrint: segment.footerText });
  }
  return vouchers;
}

export function availableVoucher(brand: VoucherBrand, code: string): Voucher {
  return {
    id: brand,
    brand,
    status: VoucherStatus.Available,
    code,
    qrValue: generateQrCodeValue(code),
    cardNumber: '',
  };
}

export const withKudoSavingsCardNumber = (vouchers: Voucher[], cardNumber: string) =>
  vouchers.map((voucher) => ({ ...voucher, cardNumber }));

interface Audience {
  isEnableZephor: boolean;
  isKsPlusSubscriber: boolean;
}

const isVoucherVisible = ({ brand }: Voucher, { isEnableZephor, isKsPlusSubscriber }: Audience) =>
  brand === VoucherBrand.Purselet ? isEnableZephor : isKsPlusSubscriber;

export const filterVisibleVouchers = (vouchers: Voucher[], audience: Audience) =>
  vouchers.filter((voucher) => isVoucherVisible(voucher, audience));

export const isRedeemed = ({ status }: Voucher) => status === VoucherStatus.Redeemed;

export const sortRedeemedLast = (vouchers: Voucher[]) =>
  [...vouchers].sort((one, other) => Number(isRedeemed(one)) - Number(isRedeemed(other)));

/** The voucher that is open until the customer presses one. */
export function getDefaultOpenBrand(vouchers: Voucher[], wanted?: VoucherBrand) {
  const available = vouchers.filter((voucher) => !isRedeemed(voucher)).map(({ brand }) => brand);
  return available.find((brand) => brand === wanted) ?? available[0];
}

export function getActiveKudoSavingsCardNumber({ loyaltyCards }: User): string {
  const cards = loyaltyCards?.cards ?? [];
  return (cards.find(({ active }) => active) ?? cards[0])?.cardNumber ?? '';
}

export const generateQrCodeValue = (value?: string) => value?.replace(/\s/g, '') ?? '';

/** Replaces by a function: in a replacement text, "$&" would have a meaning. */
const interpolateCopy = (text: string, values: Record<string, string>) =>
  Object.entries(values).reduce((result, [name, value]) => result.replaceAll(`{${name}}`, () => value), text);

export const getVoucherFinePrint = (brand: VoucherBrand, cardNumber: string) =>
  interpolateCopy(MY_VOUCHERS_COPY.finePrint[brand], {
    cardNumber: formatCardNumberToFourDigitsSpaces(cardNumber).replace(/\s+/g, ' '),
  });

export const getNextAvailableCopy = (date: string) => interpolateCopy(MY_VOUCHERS_COPY.nextAvailable, { date });
