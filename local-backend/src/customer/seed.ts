/*
 * Builds the fixed set of customers a shop starts with, each showing another state of an account.
 * A single digit per customer drives the phone number, ids, card and addresses, so the same data
 * comes back on every seeding. `seeded` makes a complete ordinary customer, and the entries of the
 * list then override just what makes them different. Addresses are put together from known places,
 * found by suburb. Only the customer with a picture needs the shop itself, to save the upload.
 */
import type { Consent } from 'kad-contracts/gateway';
import type { Shop } from '../core/shop';
import { birthDateOf, withCheckDigit } from '../gateway/numbers';
import { fullAddressOf, places } from '../maps/places';
import { type Customer, newCustomer, type Programme, type SavedAddress, seededUid } from './customer';
import { noFlags, usualFlags } from './featureFlags';
import { savePortrait } from './portrait';

/**
 * Turns template ids into consents that are all granted at version 1.
 */
const granted = (...ids: string[]): Consent[] =>
  ids.map((consentTemplateId) => ({ consentTemplateId, consentTemplateVersion: '1', granted: true }));

/**
 * A function and not a constant, so that each customer gets lists of their own and a change to one
 * does not show in another.
 */
const accepted = (): Record<Programme, Consent[]> => ({
  rushko: granted('rushko-za-termsandconditions', 'rushko-za-marketing-consent'),
  kudoSavings: granted('brindle-za-rewards-consent', 'brindle-za-marketing-consent'),
});

/**
 * Called once per programme, so the two preference lists of a customer are separate objects as
 * well.
 */
const allChannels = () => ['MOBILEAPP', 'EMAIL', 'SMS', 'WHATSAPP'].map((code) => ({ active: true, code }));

/**
 * Overrides to spread over an ordinary customer: no consents and no contact channels for either
 * programme.
 */
const withoutTerms = (): Partial<Customer> => ({
  consents: { rushko: [], kudoSavings: [] },
  contactPreferences: { rushko: [], kudoSavings: [] },
});

/**
 * The digit completes the card number: 7 gives 9710084123456007. A number of two digits would make
 * it one digit too long.
 */
const card = (number: number) => ({ cardNumber: `971008412345600${number}`, active: true, theme: 'Brindle' });

/**
 * What differs from person to person. `id` and `suburb` are used up to work out other fields; the
 * remaining ones go into the customer as they are.
 */
interface Person {
  title: string;
  firstName: string;
  lastName: string;
  /** The first twelve digits of the ID number. */
  id: string;
  about: string;
  /**
   * Without it the customer has no saved address and no last used one.
   */
  suburb?: string;
}

/**
 * Works out every field from the number and the person, then lets `rest` win because it is spread
 * last. Customer 1 gets the mobile +27820000001 and savings of 1200 + 35.5 = 1235.5. The number
 * should stay a single digit that no one else has, as it ends the phone number, the card number
 * and the ids. An override given as `undefined` also counts and clears the field, as customer 4
 * does with `saIdNumber`.
 */
function seeded(number: number, { id, suburb, ...person }: Person, rest: Partial<Customer> = {}): Customer {
  // The full number is made first, since the birth date is read from it and both ID fields hold
  // it.
  const idBookNumber = withCheckDigit(id);
  // Its id depends on the number alone. A customer whose `rest` replaces the addresses therefore
  // still has a valid `lastUsedAddressId`, as long as the new list has a `homeIn` with the same
  // number.
  const home = suburb ? homeIn(suburb, number) : undefined;
  return newCustomer({
    ...person,
    // The same ids after every reset.
    uid: seededUid(number),
    identifier: `5f00000000000000000000a${number}`,
    customerId: `100000000${number}`,
    mobile: `+2782000000${number}`,
    email: `${person.firstName}.${person.lastName}@example.com`.toLowerCase(),
    birthDate: birthDateOf(idBookNumber),
    idBookNumber,
    saIdNumber: idBookNumber,
    cards: [card(number)],
    consents: accepted(),
    contactPreferences: { rushko: allChannels(), kudoSavings: allChannels() },
    addresses: home ? [home] : [],
    lastUsedAddressId: home?.identifier,
    lifetimeSavings: 1200 + number * 35.5,
    ...rest,
  });
}

/**
 * Joins what the caller says about the address with the location of the first known place in the
 * suburb. The place's fields are spread last and win over the same fields in `details`.
 */
function addressIn(suburb: string, details: Omit<SavedAddress, 'coordinates'>): SavedAddress {
  const place = places.find((each) => each.suburb === suburb);
  // A misspelt suburb stops the seeding here, so no customer is left with an address that has no
  // coordinates.
  if (!place) throw new Error(`No place in ${suburb}`);
  const { streetNumber, street, city, postalCode, point: coordinates } = place;
  return { ...details, fullAddress: fullAddressOf(place), streetNumber, street, suburb, city, postalCode, coordinates };
}

/**
 * The digit before the customer's number tells the addresses apart: for customer 7 the ids end in
 * 07 for "Home", 17 for "Work" and 27 for "Mom".
 */
const homeIn = (suburb: string, number: number) =>
  addressIn(suburb, {
    identifier: `ad000000000000000000000${number}`,
    name: 'Home',
    type: 'house',
    addressInstruction: 'Please ring at the gate',
  });

/** "Work" has another grocer, with other prices; "Mom" has the one of "Home". */
const threeAddresses = (number: number) => [
  homeIn('Gardens', number),
  addressIn('Claremont', {
    identifier: `ad000000000000000000001${number}`,
    name: 'Work',
    type: 'office',
    unitNumber: '2nd Floor',
    complexName: 'Keurboom Studios',
    addressInstruction: 'Leave it at reception',
  }),
  addressIn('Sea Point', {
    identifier: `ad000000000000000000002${number}`,
    name: 'Mom',
    type: 'flat',
    unitNumber: '14',
    complexName: 'Atlantic Court',
  }),
];

/**
 * The numbers are what callers know these customers by: the digital tests ask for 1 and 7 and
 * expect their cards, credit and recipients. Giving a number to someone else changes what those
 * tests see.
 */
export const seedCustomers = (shop: Shop): Customer[] => [
  seeded(
    1,
    {
      title: 'Ms',
      firstName: 'Naledi',
      lastName: 'Mokoena',
      id: '880412023408',
      about: 'ordinary: address, loyalty card, terms accepted, usual flags on',
      suburb: 'Gardens',
    },
    { addresses: threeAddresses(1) },
  ),
  seeded(
    2,
    {
      title: 'Mr',
      firstName: 'Pieter',
      lastName: 'Fourie',
      id: '791103512708',
      about: 'like the first, every feature flag off',
      suburb: 'Rosebank',
    },
    { featureFlags: noFlags() },
  ),
  seeded(
    3,
    {
      title: 'Ms',
      firstName: 'Ayesha',
      lastName: 'Pillay',
      id: '950721038508',
      about: 'has accepted no terms and has no loyalty card',
      suburb: 'Berea',
    },
    { cards: [], ...withoutTerms() },
  ),
  seeded(
    4,
    {
      title: 'Mr',
      firstName: 'Sipho',
      lastName: 'Dlamini',
      id: '830209564108',
      about: 'moved over from the former system: placeholder passport, terms open',
      suburb: 'Bryanston',
    },
    { saIdNumber: undefined, passportNumber: 'MIG0048213', ...withoutTerms() },
  ),
  seeded(5, {
    title: 'Ms',
    firstName: 'Emma',
    lastName: 'Jacobs',
    id: '990930004608',
    about: 'no saved address',
  }),
  seeded(
    6,
    {
      title: 'Mr',
      firstName: 'Johan',
      lastName: 'Botha',
      id: '710517502208',
      about: 'the customer service knows this account under another id',
      suburb: 'Umhlanga',
    },
    { isMislinked: true },
  ),
  seeded(
    7,
    {
      title: 'Mrs',
      firstName: 'Thandi',
      lastName: 'Nkosi',
      id: '760814019308',
      about: 'a regular of years, for looking around',
      suburb: 'Gardens',
    },
    {
      addresses: threeAddresses(7),
      cards: [
        card(7),
        { cardNumber: '9710085123456007', active: true, theme: 'Tollmark' },
        { cardNumber: '9710084987654007', active: false, theme: 'Brindle' },
      ],
      lifetimeSavings: 5980.7,
      picture: savePortrait(shop),
      generalPreferences: { nimbiSmartCart: true, nimbiAutoLaunch: true, nimbiHaptics: true },
      featureFlags: { ...usualFlags(), 'super-app-enable-address-synchronization': true, 'enable-amex-app': true },
      paymentPopUpAtCheckoutCounter: 1,
    },
  ),
  seeded(
    8,
    {
      title: 'Mr',
      firstName: 'Liam',
      lastName: 'Naidoo',
      id: '010625514208',
      about: 'an address, a loyalty card and nothing else: shows every empty state',
      suburb: 'Gardens',
    },
    { lifetimeSavings: 0 },
  ),
];
