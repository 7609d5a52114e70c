/** Names and fixed values of analytics events, as the outside services know them. */

export const AnalyticsEventTypes = {
  CONTENT_VIEW: 'content_view',
  LIST_VIEW: 'list_view',
  ADD_TO_CART: 'add_to_cart',
  REMOVE_FROM_CART: 'remove_from_cart',
  MASS_REMOVE_FROM_CART: 'mass_remove_from_cart',
  REVENUE_INITIATED_CHECKOUT: 'revenue_initiated_checkout',
  REVENUE_MADE_A_PURCHASE: 'revenue_made_a_purchase',
  REVENUE_COMPLETE_PURCHASE: 'revenue_complete_purchase',
  REVENUE_FIRST_TIME_PURCHASE: 'revenue_first_time_purchase',
  REVENUE_CANCEL_ORDER: 'revenue_cancel_order',
  PAYMENT_COMPLETED: 'payment_completed',
  PAYMENT_MADE: 'payment_made',
  PAYMENT_FAILED: 'payment_failed',
  PAYMENT_REMOVE_FROM_CART: 'payment_remove_from_cart',
  PAYMENT_MASS_REMOVE_FROM_CART: 'payment_mass_remove_from_cart',
  MAIN_SEARCH_EVENT: 'main_search_event',
  SCROLL_SEARCH_EVENT: 'scroll_search_event',
  RETURN_SEARCH_EVENT: 'enter_done_search_event',
  SEARCH_BEHAVIOUR_RETURN_CLICK: 'search_behaviour_return_click',
  SEARCH_BEHAVIOUR_PDP_CLICK: 'search_behaviour_pdp_click',
  SEARCH_BEHAVIOUR_QUICK_ADD: 'search_behaviour_quick_add',
  SEARCH_BEHAVIOUR_ABANDONED_TAP_SCROLL: 'search_behaviour_abandoned_tap_scroll',
  SEARCH_BEHAVIOUR_ABANDON_VIA_NAVIGATION: 'search_behaviour_abandon_via_navigation',
  SEARCH_BEHAVIOUR_CLEAR_SEARCH_TERM: 'search_behaviour_clear_search_term',
  SEARCH_BAR_TAP: 'search_bar_tap',
  GO_TO_CART_TOASTY: 'go_to_cart_toasty',
  GO_TO_CART_TAB_BAR: 'go_to_cart_tab_bar',
  REORDER_CLICKS: 'reorder_clicks',
  MY_REGULARS_CLICKS: 'my_regulars_clicks',
  AMEND_ORDER_REVENUE_COMPLETE_PURCHASE: 'amend_order_revenue_complete_purchase',
  AMEND_ORDER_PAYMENT_COMPLETED: 'amend_order_payment_completed',
  DRIVER_TRACKING: 'driver_tracking',
  ADD_ALL_TO_CART_MY_LIST: 'add_all_to_cart_my_list',
  ADD_ALL_TO_CART_RAPID_REORDER: 'add_all_to_cart_rapid_reorder',
  BULK_REORDER: 'bulk_reorder',
  BACKUP_SEARCH: 'backup_search',
  BACKUP_RECOMMENDATIONS: 'backup_recommendations',
  CHOOSE_BACKUP: 'choose_backup',
  BACKUP_NONE: 'backup_none',
  FILTER_APPLIED: 'filter_applied',
  MYSHOP_CLICKS: 'myshop_clicks',
  PEEKABOO_DONE: 'peekaboo_done',
  PEEKABOO_NOT_RECEIVED: 'peekaboo_not_received',
  PEEKABOO_BAG: 'peekaboo_bag',
  PEEKABOO_RATE: 'peekaboo_rate',
  PEEKABOO_HELP: 'peekaboo_help',
  ADD_ALL_TO_CART_SPONSORED_LIST: 'add_all_to_cart_sponsored_list',
  DIGITAL_PRODUCTS_PURCHASE_CLICK: 'purchase_click',
  CHAT_OPENED: 'chat_opened',
  CHECKOUT_OUT_OF_STOCK: 'checkout_out_of_stock',
} as const;
/**
 * The type shares the object's name, so one import serves as value and as type. It is the union of
 * the values, not of the keys: 'payment_made' fits, 'PAYMENT_MADE' doesn't. This rests on "as
 * const", without which the union would widen to string. Key and value may differ, as with
 * RETURN_SEARCH_EVENT, which is sent as 'enter_done_search_event', so take the name from the
 * object rather than deriving it from the key.
 */
export type AnalyticsEventTypes = (typeof AnalyticsEventTypes)[keyof typeof AnalyticsEventTypes];

/** How a product went into the basket. */
export const AddToBasketType = {
  QuickAdd: 'quick_add',
  PDPAdd: 'pdp_add_to_basket',
  AddAllToBasket: 'add_all',
  Reorder: 'reorder',
  BulkReorder: 'bulk_reorder',
  NimbiSwipe: 'nimbi_swipe',
} as const;
/**
 * Follows the object by itself: a new entry above is accepted wherever this type is asked for. The
 * values are what is sent, so AddAllToBasket arrives as 'add_all'.
 */
export type AddToBasketType = (typeof AddToBasketType)[keyof typeof AddToBasketType];

/** From where a product went into the basket. Merchandised pages make further ones from their names. */
export const AddToBasketJourney = {
  MyShopMyProducts: 'my_shop_my_products',
  MyShopMyOrder: 'my_shop_my_orders',
  MyShopMyLists: 'my_shop_my_lists',
  SearchPopularResults: 'search_popular_results',
  SearchAllResults: 'search_all_results',
  BasketSummary: 'basket_summary',
  HYF: 'basket_summary_hyf',
  PDP: 'pdp',
  BonusBuyDetail: 'bonus_buy_detail',
  OrderDetails: 'order_details_products',
  SearchResults: 'main_search_results',
  AmendOrderEditProducts: 'amend_order_edit_products',
  AmendOrderEditPDP: 'amend_order_pdp',
  AmendOrderEditSearch: 'amend_order_search',
  AmendOrderEditBonusBuy: 'amend_order_bonus_buy',
  RelatedProducts: 'related_products',
  BackupSearch: 'backup_search',
  BarcodeScan: 'barcode_scan',
} as const;
/**
 * Covers the fixed journeys only. A journey made from a page's name is an ordinary string at
 * compile time, so code that takes both kinds needs a wider type than this.
 */
export type AddToBasketJourney = (typeof AddToBasketJourney)[keyof typeof AddToBasketJourney];

/**
 * The values are sent text, so a key can be renamed here without changing the events, but a value
 * can't.
 */
export const CreateListJourneyType = { LINK_CLICK: 'link_click', COMPONENT_CLICK: 'component_click' } as const;
export type CreateListJourneyType = (typeof CreateListJourneyType)[keyof typeof CreateListJourneyType];

/**
 * The key barcode is in lower case, unlike Text and Voice, and its users have to spell it so.
 */
export const SearchType = { Text: 'text_search', Voice: 'voice_search', barcode: 'barcode_search' } as const;
export type SearchType = (typeof SearchType)[keyof typeof SearchType];

// Sent in place of what is missing
export const SEARCH_TERM_NOT_FOUND = 'Search term not found';
/**
 * customerOfEvent falls back to this for an empty uuid as well as a missing one. Events without a
 * known customer therefore share this one value, and it can't be used to count customers.
 */
export const UUID_NOT_FOUND = 'UUID Not Found';
/**
 * The capitals differ from those of UUID_NOT_FOUND. Both are data for the receiving services, so
 * making them alike would change what arrives.
 */
export const EXTERNAL_MEMBER_ID_NOT_FOUND = 'External Member Id not found';
export const NO_COMPONENT_TYPE_FOUND = 'No Component Type Found';
export const NO_COMPONENT_NAME_FOUND = 'No Component Name Found';
/**
 * Not one of the AddToBasketJourney values, so a field of that type doesn't accept it.
 */
export const NO_JOURNEY_FOUND = 'No Journey Found';
export const NO_PRODUCT_TYPE_FOUND = 'No Product Type Found';
/**
 * A different text from NO_COMPONENT_TYPE_FOUND, which lets a reader of the events tell the two
 * apart. The same goes for the pair of names.
 */
export const UNKNOWN_COMPONENT_TYPE = 'Type: Unknown';
export const UNKNOWN_COMPONENT_NAME = 'Display Name: Unknown';
