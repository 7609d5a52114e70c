/** Fixed values that several features share. Each feature's own stand with it. */

export const MODULE_ID = 'kad-module-rushko';

// Page sizes and counts
export const DEFAULT_PRODUCTS_LIST_COUNT = 50;
export const NUMBER_OF_COMPONENTS_TO_SHOW = 5;

// Money, in cents. The factors turn cents into rands where a record has none of its own.
export const DEFAULT_PRICE_FACTOR = 100;
export const DEFAULT_AMOUNT_FACTOR = 100;
export const MINIMUM_TIP_AMOUNT = 1000;
/** A tip above this is confirmed once more. */
export const MAXIMUM_TIP_AMOUNT = 10000;

/** Of returns and claims: ten products with three photos each are about 8 MB. */
export const PHOTO_UPLOAD_TIMEOUT_MS = 120_000;

// Times, in milliseconds
export const ONE_MINUTE_MS = 60_000;
export const ONE_HOUR_MS = 3_600_000;
export const ONE_DAY_MS = 86_400_000;
export const DEFAULT_DEBOUNCE_SEARCH_MS = 300;
/** How long a payment's result may take over the socket before it is asked for. */
export const PAYMENT_FALLBACK_TIMEOUT = 10_000;
export const PAYMENT_FALLBACK_INTERVAL = 15_000;
