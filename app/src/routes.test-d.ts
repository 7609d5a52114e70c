import {
  engine,
  getComponentFromRegistry,
  getMethodFromRegistry,
  lazyScreen,
  optionalText,
  requiredText,
  type ScreenProps,
  type ScreenRow,
  type ScreenRows,
  safeNavigate,
  safePush,
} from 'kad-engine';

// This file is never run. The type check fails when a line that is marked as an error compiles.

// Only routes that exist are opened, with the parameters that they need.
safeNavigate('kad-module-rushko-MyOrders');
safeNavigate('kad-module-rushko-OrderDetail', { orderGroupId: '1' });
safeNavigate('module-curavo-My Scripts');
safeNavigate('Basket');

// @ts-expect-error no such screen
safeNavigate('no-such-screen');
// @ts-expect-error no such screen
safePush('no-such-screen');
// @ts-expect-error the screen needs its parameters
safeNavigate('kad-module-rushko-OrderDetail');
// @ts-expect-error the screen needs orderGroupId
safePush('kad-module-rushko-OrderDetail', { orderId: '1' });
// @ts-expect-error the screen reads no parameters
safeNavigate('kad-module-rushko-MyOrders', { orderGroupId: '1' });

// Only registry ids that exist are looked up.
getComponentFromRegistry('kad-module-rushko-ScreenContainer');
getMethodFromRegistry('kad-module-rushko-useActiveProduct');

// @ts-expect-error no such component
getComponentFromRegistry('no-such-view');
// @ts-expect-error no such method
getMethodFromRegistry('no-such-method');
// @ts-expect-error no such method
engine.moduleRegistry?.invoke('no-such-method');

// A row fits its route and its component.
const OrderDetail = ({ route }: ScreenProps<'kad-module-rushko-OrderDetail'>) => route.params.orderGroupId;
const component = lazyScreen(async () => OrderDetail);
type Row = ScreenRow<{ orderGroupId: string }>;

({ component, fromOutside: { orderGroupId: requiredText } }) satisfies Row;
// @ts-expect-error a screen that needs a parameter cannot be opened by its name alone
({ component, fromOutside: true }) satisfies Row;
// @ts-expect-error nor by a link that may lack the parameter
({ component, fromOutside: { orderGroupId: optionalText } }) satisfies Row;
// @ts-expect-error the component reads a parameter that the route does not have
({ component, fromOutside: false }) satisfies ScreenRow<undefined>;
// @ts-expect-error a route without a row
({}) satisfies ScreenRows<{ MyOrders: undefined }>;
