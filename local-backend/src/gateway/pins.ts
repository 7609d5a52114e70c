import { randomInt, randomUUID } from 'node:crypto';
import type { PinCheckRequest, PinTarget } from 'kad-contracts/gateway';
import { HOUR_MS, MINUTE_MS } from '../core/durations';
import { type Refusal, refusal } from '../core/reply';
import type { Shop } from '../core/shop';
import { findByEmail, findByMobile } from '../customer/customer';

export interface Pin extends PinTarget {
  reference: string;
  otp: string;
  triesLeft: number;
  expiresAt: number;
  verifiedAt?: number;
}

/** A wrong PIN that was entered for a number or an e-mail address. */
export interface WrongPin {
  identifier: string;
  at: number;
}

const VALID_FOR_MS = 5 * MINUTE_MS;
const TRIES = 3;
/** Each new PIN brings new tries, so without a limit for the number somebody could guess until one is right. */
const WRONG_PINS_AN_HOUR = 30;
const PROOF_HOLDS_MS = 30 * MINUTE_MS;

export const holderOf = (shop: Shop, { type, identifier }: PinTarget) =>
  type === 'EMAIL' ? findByEmail(shop, identifier) : findByMobile(shop, identifier);

/** Sends a PIN to a number or an e-mail address, which here means printing it; answers its reference. */
export function sendPin(shop: Shop, target: PinTarget): string {
  const { gateway } = shop.state;
  const reference = randomUUID();
  const otp = String(randomInt(10_000)).padStart(4, '0');
  const pin = { ...target, reference, otp, triesLeft: TRIES, expiresAt: shop.now() + VALID_FOR_MS };
  gateway.pins = [...gateway.pins.slice(-199), pin];
  // The app asks for the date of birth right after the PIN.
  const birthDate = holderOf(shop, target)?.birthDate.split('-').reverse().join('/');
  shop.log(`PIN for ${target.identifier}: ${otp}${birthDate ? ` (date of birth ${birthDate})` : ''}`);
  return reference;
}

/** A PIN counts once, for the reference, channel and address it was sent with. Return the refusal: it costs a try. */
export function redeemPin(shop: Shop, { target, otp }: PinCheckRequest): Refusal | undefined {
  const pin = shop.state.gateway.pins.find(({ reference }) => reference === target.reference);
  const isValid = pin && pin.type === target.type && pin.identifier === target.identifier && pin.triesLeft > 0;
  if (!isValid || pin.expiresAt <= shop.now()) return refusal(400, 'This PIN is no longer valid');
  const { gateway } = shop.state;
  const wrongPins = gateway.wrongPins.filter(({ at }) => shop.now() - at < HOUR_MS);
  if (wrongPins.filter(({ identifier }) => identifier === pin.identifier).length >= WRONG_PINS_AN_HOUR) {
    return refusal(429, 'Too many wrong PINs. Try again in an hour');
  }
  const isRight = pin.otp === otp;
  pin.triesLeft = isRight ? 0 : pin.triesLeft - 1;
  if (!isRight) {
    gateway.wrongPins = [...wrongPins, { identifier: pin.identifier, at: shop.now() }];
    return refusal(400, 'This PIN is not right');
  }
  pin.verifiedAt = shop.now();
  return undefined;
}

/** Whether a PIN that went to this number was entered a short while ago. */
export const isNumberProven = (shop: Shop, mobile: string) =>
  shop.state.gateway.pins.some(
    ({ identifier, verifiedAt }) => identifier === mobile && verifiedAt && shop.now() - verifiedAt <= PROOF_HOLDS_MS,
  );
