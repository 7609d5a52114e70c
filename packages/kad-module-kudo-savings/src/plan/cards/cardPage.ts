import { settings } from 'kad-platform/settings';
import { originOf } from 'kad-platform/web-view/rules';

const { customer } = settings.services;

export const cardPageOf = (mongoUserId: string) => `${customer}/customers/${encodeURIComponent(mongoUserId)}/cards/add`;

export const isOnCustomerService = (url: string) => originOf(url) === originOf(customer);

/** Only the path counts: a page on the way may carry the return address in its query. */
export const isSuccessAddress = (url: string) => isOnCustomerService(url) && /^[^?#]*Success/.test(url);
