import { addToSearchIndex } from 'kad-platform/search-index';
import { settings } from 'kad-platform/settings';

/** Customers who search their phone for groceries find the app. */
export const enableSpotlightSearch = () =>
  addToSearchIndex({
    uniqueIdentifier: 'brindle rushko',
    title: 'Brindle Rushko',
    contentDescription: 'Brindle',
    domain: settings.bundleId,
    keywords: ['Rushko', 'Brindle', 'Groceries', 'Grocery Delivery', 'Rushko', 'Kudo Savings'],
  });
