/*
 * Turns a stored script into the answers for tracking, current scripts, orders in progress,
 * history and details. Each answer starts from an `AnswerContext` and joins the patient through
 * `patientOf`; those that show medicines also go through `productsOf`. Patient, price and stock
 * are looked up when the answer is built, so they reflect the present state and not that of the
 * submission.
 */
import type {
  CurrentScript,
  OrderInProgress,
  ScriptDetailsRecord,
  ScriptHistoryItem,
  ScriptProduct,
  TrackingScript,
} from 'kad-contracts/pharmacy';
import { offerAt, serviceOptionFor, storeFor } from '../catalogue/offer';
import { scriptItemReferenceOf } from '../catalogue/product';
import { productWithId } from '../catalogue/products';
import { homeStoresOf } from '../catalogue/stores';
import { DAY_MS } from '../core/durations';
import { asPatient, ownPatient } from './patients';
import { canBeOrdered, isCurrent, type ScriptContext, type ScriptState } from './scripts';

interface AnswerContext extends ScriptContext {
  /**
   * Stored picture paths and catalogue files need it to become full URLs.
   */
  origin: string;
}

/**
 * 26 weeks, counted from the moment the script was submitted.
 */
const VALID_MS = 182 * DAY_MS;

/**
 * States that are not listed give an undefined message.
 */
const messages: Partial<Record<ScriptState, string>> = {
  Submitted: 'Waiting for the pharmacist',
  Processing: 'Takes about 30 minutes',
  'Ready to order': 'Your medicine is waiting',
  Declined: 'See your script for details',
};

/**
 * The patient must still be in the customer's list: otherwise `ownPatient` refuses, and with it
 * the whole answer.
 */
const patientOf = ({ shop, customer, script, origin }: AnswerContext) =>
  asPatient(ownPatient(shop, customer, script.patientId), origin);

export function asTrackingScript(context: AnswerContext): TrackingScript {
  const { id, state } = context.script;
  return { id, state, message: messages[state], patient: patientOf(context) };
}

export function asCurrentScript(context: AnswerContext): CurrentScript {
  const { id, state, readyBy, rxReference, originalScript } = context.script;
  // Looked up once, for both the list and `addAllToBasket`. That flag needs a single line that is
  // both orderable and in stock; one orderable line without stock beside a stocked line that
  // cannot be ordered gives false.
  const products = productsOf(context);
  return {
    id,
    patient: patientOf(context),
    scriptStatusTitle: state,
    readyBy,
    rxReference,
    originalScript,
    products,
    addAllToBasket: products.some((line) => line.canAddToBasket && line.isStockAvailable),
  };
}

export function asOrderInProgress(context: AnswerContext): OrderInProgress {
  const { id, state, orderGroupId = '' } = context.script;
  return { orderGroupID: orderGroupId, scriptID: id, scriptStatusTitle: state, patient: patientOf(context) };
}

export function asHistoryItem(context: AnswerContext): ScriptHistoryItem {
  // The default keeps the date valid, since `toISOString` throws on an invalid one. A script
  // without `closedAt` shows 1970-01-01T00:00:00.000Z.
  const { id, state, rxReference, closedAt = 0 } = context.script;
  const finalActionDate = new Date(closedAt).toISOString();
  return { id, rxReference, scriptStatusTitle: state, finalActionDate, patient: patientOf(context) };
}

export function asDetails(context: AnswerContext): ScriptDetailsRecord {
  const { script } = context;
  const { state, rxReference, attachments, eScriptReference, originalScript, declineReason } = script;
  const { notesToPharmacist, noNotesToPharmacist, allowGenerics } = script;
  // Repeat information on at least one line is taken as the sign that the script was dispensed.
  const wasDispensed = script.lines.some(({ repeatInfo }) => repeatInfo);
  // A current script can be either archived or cancelled, not both: archived once declined or
  // dispensed, cancelled before that. One that is no longer current allows neither.
  const showCanArchive = isCurrent(script) && (state === 'Declined' || wasDispensed);
  // The expiry depends on the medicine lines: a script without them has no `expirationTime`.
  return {
    state,
    patient: patientOf(context),
    rxReference,
    expirationTime: script.lines.length > 0 ? new Date(script.submittedAt + VALID_MS).toISOString() : undefined,
    attachments,
    eScriptReference,
    scriptMedication: productsOf(context).map(({ name, imageURL }) => ({ description: name, imageURL })),
    notesToPharmacist,
    noNotesToPharmacist,
    allowGenerics,
    originalScript,
    declineReason,
    showCanCancel: isCurrent(script) && !showCanArchive,
    showCanArchive,
  };
}

/** Price and stock are those of the store that serves the customer's address. */
function productsOf({ shop, customer, script, origin }: AnswerContext): ScriptProduct[] {
  const stores = homeStoresOf(customer);
  // A line whose product is no longer in the catalogue is dropped, so there can be fewer products
  // than lines.
  return script.lines.flatMap((line) => {
    const product = productWithId(line.productId);
    if (!product) return [];
    const { price, isInStock } = offerAt(shop, product, storeFor(product, stores)?.storeId);
    // `canAddToBasket` tells whether the script allows an order and `isStockAvailable` whether the
    // store has the product. They stay separate, so a medicine can be orderable and yet out of
    // stock.
    return {
      sir: scriptItemReferenceOf(product),
      productID: product.id,
      name: product.name,
      imageURL: `${origin}/catalogue/files/${product.imageId}`,
      price,
      priceFactor: 100,
      quantity: line.quantity,
      repeatInfo: line.repeatInfo,
      isCollectInStore: line.isCollectInStore ?? false,
      serviceOptionId: serviceOptionFor(product, stores),
      canAddToBasket: canBeOrdered(script, line),
      isStockAvailable: isInStock,
      isClaimable: product.particulars.isMedicalAidClaimable ?? false,
    };
  });
}
