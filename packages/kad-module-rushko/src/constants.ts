/** Ids and fixed values of the delivery package. Its vocabularies stand in `constants/`, by topic. */

export const MODULE_ID = 'kad-module-rushko';

/** The assistant's package. */
export const SMART_CART_MODULE_ID = 'module-smart-cart';

/** Help content that the returns screens open in the profile package. */
export const RETURNS_POLICY_CATEGORY_PATH = 'legal-terms-and-conditions-returns-refunds-exchanges-and-repairs';

// Page sizes and counts
export const DEFAULT_PRODUCTS_LIST_COUNT = 50;
export const DEFAULT_PRODUCTS_CAROUSEL_COUNT = 30;
export const NUMBER_OF_COMPONENTS_TO_SHOW = 5;
export const DEFAULT_DIGITAL_ORDER_HISTORY_LIMIT = 20;
export const DEFAULT_DIGITAL_ORDER_HISTORY_OFFSET = 0;
export const DEFAULT_SEARCH_KEYSTROKES = 3;

// Money, in cents. The factors turn cents into rands where a record has none of its own.
export const DEFAULT_PRICE_FACTOR = 100;
export const DEFAULT_AMOUNT_FACTOR = 100;
export const MINIMUM_TIP_AMOUNT = 1000;
/** A tip above this is confirmed once more. */
export const MAXIMUM_TIP_AMOUNT = 10000;

// Photos of returns and claims
export const MAXIMUM_IMAGE_FILE_UPLOAD_SIZE = 5;
export const MAXIMUM_IMAGES = 3;
/** Ten products with three photos each are about 8 MB. */
export const PHOTO_UPLOAD_TIMEOUT_MS = 120_000;

// Times, in milliseconds
export const ONE_MINUTE_MS = 60_000;
export const ONE_HOUR_MS = 3_600_000;
export const ONE_DAY_MS = 86_400_000;
export const DEFAULT_DEBOUNCE_SEARCH_MS = 300;
/** How long a payment's result may take over the socket before it is asked for. */
export const PAYMENT_FALLBACK_TIMEOUT = 10_000;
export const PAYMENT_FALLBACK_INTERVAL = 15_000;
export const COPY_FEEDBACK_DURATION = 1500;
/** The longest that the checkout waits for basket changes still on their way. */
export const MAX_WAIT_FOR_CART_UPDATES_MS = 5000;

/** Title of a failed driver tip. */
export const TRANSCATION_FAILED_MESSAGE = 'Transaction Failed';

export const ADDRESS_CHANGED_MODAL = {
  title: 'Your delivery address has changed',
  message: "We'll refresh to show details for your new location.",
  primaryActionText: 'Got It',
} as const;
