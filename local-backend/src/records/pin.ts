/**
 * Data shapes for a PIN and the SMS or email target it is bound to.
 */
export interface PinTarget {
  type: 'SMS' | 'EMAIL';
  identifier: string;
}

export interface Pin extends PinTarget {
  reference: string;
  otp: string;
  triesLeft: number;
  endsAt: number;
}
