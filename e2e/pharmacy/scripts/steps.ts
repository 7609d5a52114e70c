/*
 * Sets up and reads the backend state that pharmacy journeys start from and end in. Scripts are
 * created and moved for NALEDI, whereas reading an account or a basket and opening the screen also
 * work for another customer. Journeys combine the two: hasAScript first, then the screens, then
 * accountOf or basketOf.
 */
import type { DeliveryCart, OrderGroup } from 'kad-contracts/orders';
import type { PharmacyPatient, ScriptDetailsRecord } from 'kad-contracts/pharmacy';
import type { Backend } from '../../steps/backend';
import type { Customer } from '../../steps/customer';
import { screenLink } from '../../steps/links';
import { NALEDI } from '../../steps/people';

export const AMOXICILLIN = 'Clear Day Amoxicillin 500 mg 15 Capsules';
export const CETIRIZINE = 'Clear Day Cetirizine 10 mg 10 Tablets';

/**
 * Names just the parts of an account that are read here. The type is taken on trust when the
 * answer arrives and is not checked at run time.
 */
interface Account {
  patients: PharmacyPatient[];
  scripts: (ScriptDetailsRecord & { id: string })[];
  carts: DeliveryCart[];
  orderGroups: OrderGroup[];
}

export const accountOf = (backend: Backend, mobile = NALEDI) => backend.account<Account>(mobile);

export const linkTo = (screen: string) => screenLink('module-curavo', screen);

/** Naledi's own e-script, sent from another phone and moved on to a state. Gives its id. */
export async function hasAScript(backend: Backend, state = 'Ready to order') {
  const [patient] = (await accountOf(backend)).patients;
  const { id } = await backend.send<{ id: string }>('POST', '/local/script', {
    mobile: NALEDI,
    patientId: patient?.id,
  });
  // A new script starts out as Submitted, so that state needs no move.
  if (state !== 'Submitted') await pharmacistMoves(backend, state);
  return id;
}

/**
 * Does not say which script is meant. A journey that must hit a particular one posts its id
 * itself.
 */
export const pharmacistMoves = (backend: Backend, to: string) =>
  backend.send('POST', '/local/advance', { mobile: NALEDI, what: 'script', to });

export const opensMyScripts = (customer: Customer, mobile = NALEDI) =>
  customer.isSignedIn(mobile, { link: linkTo('My Scripts') });

/** Quantities by product name. */
export async function basketOf(backend: Backend, mobile = NALEDI) {
  const products = await backend.products();
  const lines = (await accountOf(backend, mobile)).carts.flatMap(({ lineItems }) => lineItems ?? []);
  // Lines from several carts are merged. If a product occurs twice the later quantity wins, they
  // are not added up, and an empty basket gives an empty object.
  return Object.fromEntries(
    lines.map(({ productId, quantity }) => [products.find(({ id }) => id === productId)?.name, quantity]),
  );
}
