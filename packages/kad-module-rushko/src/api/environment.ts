import { AppKeys, getAppKey } from 'kad-engine';
import { settings } from 'kad-platform/settings';

const { services, webShop } = settings;

/** Addresses without a slash at the end, and what else of the build the package needs. */
export const envConfig = {
  AUTH_BASE_URL: services.customer,
  CATALOG_BASE_URL: services.catalogue,
  ORDERS_API_URL: services.orders,
  PAGES_BASE_URL: services.pages,
  CAPACITY_BASE_URL: services.capacity,
  RETURN_BASE_URL: services.returns,
  PAYMENTS_BASE_URL: services.payments,
  VAS_BASE_URL: services.valueAddedServices,
  BFF_BASE_URL: services.bff,
  BASE_URL: `${services.gateway}/dsl`,
  /** Of product videos and documents. */
  BRINDLE_API: webShop,
  BRINDLE_MEDIA_API: webShop,
  /** A product's id follows. */
  PRODUCT_SHARING_LINK: `${webShop}/product/`,
  MYSHOP_LIST_INVITE_LINK: settings.listInviteLink,
  GAM_AD_UNIT_ID: settings.adUnitId,
  /** As customers read it; dial it without its blanks. */
  helpCenterPhoneNumber: settings.helpCentreNumber,
  /** The keys arrive after the start: ask each time. */
  get googleMapsApiKey() {
    return getAppKey(AppKeys.GOOGLE_MAPS_API_KEY_ANDROID);
  },
} as const;
