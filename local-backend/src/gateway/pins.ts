import { randomInt, randomUUID } from 'node:crypto';
import type { PinTarget } from '../records/pin';
import { refuse } from '../refuse';
import type { State } from '../state/state';

const VALID_FOR = 5 * 60 * 1000;
const TRIES = 3;

export interface PinAnswer {
  target: PinTarget & { reference: string };
  otp: string;
}

/** Sends a PIN to a number or an e-mail address, which here means printing it; answers its reference. */
export function sendPin(state: State, { type, identifier }: PinTarget): string {
  const reference = randomUUID();
  const otp = String(randomInt(10_000)).padStart(4, '0');
  const pin = { type, identifier, reference, otp, triesLeft: TRIES, endsAt: Date.now() + VALID_FOR };
  state.records.pins = [...state.records.pins.slice(-199), pin];
  state.log(`PIN for ${identifier}: ${otp}`);
  return reference;
}

/** A PIN counts only for the reference, the way and the address it was sent with, and only once. */
export function checkPin({ records }: State, { target, otp }: PinAnswer) {
  const pin = records.pins.find(({ reference }) => reference === target?.reference);
  const isValid = pin && pin.type === target.type && pin.identifier === target.identifier && pin.triesLeft > 0;
  if (!isValid || pin.endsAt <= Date.now()) return refuse(400, 'This PIN is no longer valid');
  if (pin.otp !== String(otp)) {
    pin.triesLeft -= 1;
    refuse(400, 'This PIN is not right');
  }
  pin.triesLeft = 0;
}
