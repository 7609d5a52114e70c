import { capacityService } from './capacity/service';
import { cartsService } from './carts/service';
import { catalogueService } from './catalogue/service';
import { loyaltyService } from './loyalty/service';
import { ordersService } from './orders/service';
import { paymentsService } from './payments/service';

/** For tests: what it takes to place an order, in the order of seeding. */
export const orderingServices = [
  catalogueService,
  capacityService,
  paymentsService,
  loyaltyService,
  cartsService,
  ordersService,
];
