/*
 * Registers customers, changes their details and shapes them for the gateway's answers. The
 * schemas check the form of a request and bring dates into one notation; register and changeUser
 * then check it against the other accounts. Both make all their refusals before they write, so a
 * refused call leaves the customers as they were. An SA ID number also supplies the date of birth
 * when none is given.
 */
import { randomInt } from 'node:crypto';
import type { LoyaltyCard, RegistrationRequest, User, UserChanges } from 'kad-contracts/gateway';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { email, mobile, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { type Customer, findByEmail, findByIdentity, findByMobile, newCustomer } from '../customer/customer';
import { birthDateOf, isCalendarDate, isIdNumber, isoDate } from './numbers';
import { isNumberProven } from './pins';

export const userOf = (customer: Customer): User => ({
  uuid: customer.uid,
  uid: customer.uid,
  customerId: customer.customerId,
  title: customer.title,
  firstName: customer.firstName,
  lastName: customer.lastName,
  email: customer.email,
  mobileNumber: customer.mobile,
  saIdNumber: customer.saIdNumber,
  passportNumber: customer.passportNumber,
  birthDate: customer.birthDate,
  loyaltyCards: { cards: customer.cards },
});

/**
 * The upper bound is exclusive, so the random part always has nine digits and the whole number
 * sixteen.
 */
export const newCard = (): LoyaltyCard => ({
  cardNumber: `9710084${randomInt(1e8, 1e9)}`,
  active: true,
  theme: 'Brindle',
});

/**
 * One visible character is enough; the name is not trimmed.
 */
const name = v.pipe(v.string(), v.regex(/\S/, 'A name cannot be blank'));
const idNumber = v.pipe(v.string(), v.check(isIdNumber, 'No SA ID number'));
/**
 * The order matters: the date is first rewritten as year-month-day, so 09-02-1983 becomes
 * 1983-02-09, and only then looked up in the calendar, where 31/02/1983 fails.
 */
const date = v.pipe(v.string(), v.transform(isoDate), v.check(isCalendarDate, 'No date'));

/** The app leaves a field empty, null or out to say the same thing. */
const orBlank = (schema: v.GenericSchema<string>) => v.union([v.literal(''), schema]);

export const registration = v.object({
  userDetails: v.object({ firstName: text, lastName: text, birthDate: orBlank(date) }),
  contactDetails: v.array(
    v.variant('type', [
      v.object({ type: v.literal('Mobile'), value: mobile }),
      v.object({ type: v.literal('Email'), value: email }),
    ]),
  ),
  identity: v.array(
    v.variant('type', [
      v.object({ type: v.literal('SAID'), value: idNumber }),
      v.object({ type: v.literal('PASSPORT'), value: text }),
    ]),
  ),
  foxCard: v.optional(v.object({ digitalCard: v.boolean() })),
});

export function register(
  shop: Shop,
  { userDetails, contactDetails, identity, foxCard }: RegistrationRequest,
): Customer {
  // Takes the first detail of the type. The schema accepts a list without one, so its absence is
  // refused here.
  const contact = (type: string) =>
    contactDetails.find((detail) => detail.type === type)?.value ??
    refuse(400, `body.contactDetails: ${type} is missing`);
  // Within this function these names hide the imported schemas.
  const [mobile, email] = [contact('Mobile'), contact('Email')];
  const document = identity[0] ?? refuse(400, 'body.identity: An ID or a passport number is needed');
  const hasIdNumber = document.type === 'SAID';
  // A passport number says nothing about the date of birth. This check also keeps birthDateOf
  // below from ever being given a passport number.
  if (!hasIdNumber && !userDetails.birthDate) refuse(400, 'body.userDetails.birthDate: Needed beside a passport');
  if (findByMobile(shop, mobile) || findByEmail(shop, email) || findByIdentity(shop, document.value)) {
    refuse(409, 'This customer has an account already');
  }
  // The date falls back with || because it may arrive as an empty string. For the ID number
  // 8001015009087 it becomes 1980-01-01. The computed key fills either the ID or the passport
  // field, never both.
  const customer = newCustomer({
    about: 'registered in the app',
    firstName: userDetails.firstName,
    lastName: userDetails.lastName,
    mobile,
    email,
    birthDate: userDetails.birthDate || birthDateOf(document.value),
    idBookNumber: document.value,
    [hasIdNumber ? 'saIdNumber' : 'passportNumber']: document.value,
    cards: foxCard?.digitalCard ? [newCard()] : [],
  });
  shop.state.customer.customers.push(customer);
  return customer;
}

export const userChanges = v.object({
  mobileNumber: v.nullish(orBlank(mobile)),
  saIdNumber: v.nullish(orBlank(idNumber)),
  passportNumber: v.nullish(v.string()),
  birthDate: v.nullish(orBlank(date)),
  firstName: v.nullish(name),
  lastName: v.nullish(name),
  email: v.nullish(orBlank(email)),
});

/**
 * Applies only the fields that hold something, so a detail can be replaced here but not cleared.
 */
export function changeUser(shop: Shop, customer: Customer, changes: UserChanges) {
  const { mobileNumber, email, saIdNumber, passportNumber } = changes;
  // Fields that were not sent leave a falsy entry, which the test below passes over. Finding the
  // customer herself is no conflict, so she may send her present details again.
  const holders = [
    mobileNumber && findByMobile(shop, mobileNumber),
    email && findByEmail(shop, email),
    saIdNumber && findByIdentity(shop, saIdNumber),
    passportNumber && findByIdentity(shop, passportNumber),
  ];
  if (holders.some((holder) => holder && holder !== customer)) refuse(409, 'Another account holds these details');
  // Not 400 or 404: after those the app refreshes its token and sends again.
  if (mobileNumber && mobileNumber !== customer.mobile && !isNumberProven(shop, mobileNumber)) {
    refuse(403, 'The PIN for this number has not been verified');
  }
  customer.mobile = mobileNumber || customer.mobile;
  customer.email = email || customer.email;
  customer.firstName = changes.firstName || customer.firstName;
  customer.lastName = changes.lastName || customer.lastName;
  customer.saIdNumber = saIdNumber || customer.saIdNumber;
  customer.passportNumber = passportNumber || customer.passportNumber;
  // A date that was sent wins, then the one in a newly sent ID number, then the stored one.
  customer.birthDate = changes.birthDate || (saIdNumber ? birthDateOf(saIdNumber) : customer.birthDate);
}
