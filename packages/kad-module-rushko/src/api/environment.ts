import { AppKeys, getAppKey } from 'kad-engine';
import { settings } from 'kad-platform/settings';

const { services, webShop } = settings;

/** The package's build settings. Base addresses have no trailing slash. */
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
  /** The base addresses of product videos and of product documents. */
  BRINDLE_API: settings.webApi,
  BRINDLE_MEDIA_API: settings.mediaApi,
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
