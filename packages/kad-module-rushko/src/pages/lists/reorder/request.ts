import { PRODUCT_LIST_PAGE_PATH } from '../../../shop/catalogue/api';
import { SortOptionTypes } from '../../../shop/catalogue/constants';

/** What was ordered is shown, also when the customer's present stores do not sell it. */
export const REORDER_SOURCE = {
  url: PRODUCT_LIST_PAGE_PATH,
  showNotRangedProducts: true,
  showAllDisplayVariants: true,
};

export const REORDER_REQUEST = { ...REORDER_SOURCE, selectedOption: SortOptionTypes.LastPurchased };
