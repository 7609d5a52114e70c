import { OrderService } from '../../customer/orders/OrderService';
import { askForProductPageAhead } from '../../shop/catalogue/filters/loadProductPage';
import { getPromotions, untilOffersAreKnown } from '../../shop/catalogue/promotions';
import { deliveryActions, deliveryState } from '../../store';
import { askForHomeAhead } from '../home/pages/loadPage';
import { storeCustomer } from './handleUserAuthentication';
import { storesOfPlace } from './resolveDeliveryContext';
import { isAbandoned, type StartUpRun } from './startUpRun';

/**
 * A customer who comes back is most likely at the same address, and served by the same stores. What follows from these is
 * asked for while the services still confirm them, and nothing shows before they have.
 */
export function startFromLastVisit(run: StartUpRun) {
  const { visit, firstList } = deliveryState().lastVisit;
  if (!visit) return;
  const { customer, storeContexts } = visit;
  storeCustomer(customer);
  deliveryActions().catalogue.updateStoreContexts(storeContexts);

  storesOfPlace.askAhead(customer.lastUsedAddress?.coordinates);
  run.orders = OrderService.getOrderGroupsAndCommitToStore('Splash');
  run.offers = getPromotions();
  askForHomeAhead();
  untilOffersAreKnown().then(() => {
    if (firstList && !isAbandoned(run)) askForProductPageAhead(firstList);
  });
}
