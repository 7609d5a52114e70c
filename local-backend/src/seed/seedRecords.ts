import type { Records } from '../state/records';
import { seedCustomers } from './customers';
import { seedOrders } from './orders';
import { seedWallet } from './wallet';

/** The state of the first day, and after every reset. */
export function seedRecords(): Records {
  const customers = seedCustomers();
  const withOrders = customers.slice(0, 2);
  for (const customer of withOrders) customer.wallet = seedWallet();
  return {
    configuration: {
      enableBff: true,
      enableBffServiceTickets: true,
      userProfileEditing: true,
      premiumFeaturesEnabled: false,
      betaTestingMode: false,
    },
    remoteConfiguration: {
      requiredVersion: '0.0.0',
      updateUrl: '',
      sentryConfig: JSON.stringify({
        default: {
          profilesSampleRate: 0.1,
          tracesSampleRate: 0.01,
          sampleRate: 0.5,
          enabled: true,
          ignoreErrors: [],
          ignoreTransactions: [],
        },
      }),
    },
    customers,
    sessions: [],
    pins: [],
    carts: [],
    orderGroups: withOrders.flatMap((customer, index) =>
      customer.addresses.slice(0, 1).flatMap((address) => seedOrders(customer, address, 48210390 + index * 100)),
    ),
  };
}
