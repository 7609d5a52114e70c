import { useDataRefresh, useProfile, useServiceTicket } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';
import { useCart } from '../cart/useCart';
import { useFavourites } from '../catalogue/useFavourites';
import { usePromotions } from '../catalogue/usePromotions';
import { usePayments } from '../payments/usePayments';
import { useDeliverySlots } from '../slots/useDeliverySlots';
import { useOrderEventsWebSocket } from '../tracking/useOrderEventsWebSocket';
import { routeToOnboardingError, type StartUpNavigation } from './outcomes';
import { startUp } from './startUp';
import { ERROR_GENERATING_TICKET } from './ticketReference';

/** The first screen of every signed-in period. It draws nothing: the loader covers it until the shop is ready. */
export function SplashScreen({ navigation }: { navigation: StartUpNavigation }) {
  const { getUserProfile: getIdentityProfile } = useProfile();
  const { generateServiceTicket, serviceTicket, serviceTicketFailed } = useServiceTicket();
  const loads = {
    ...useCart(),
    ...usePayments(),
    ...useFavourites(),
    ...usePromotions(),
    ...useDeliverySlots(),
    ...useDataRefresh(),
  };
  useOrderEventsWebSocket();

  const begin = useEffectEvent((signal: AbortSignal) =>
    startUp({ ...loads, getIdentityProfile, generateServiceTicket, navigation, signal }),
  );
  useEffect(() => {
    const visit = new AbortController();
    begin(visit.signal);
    return () => visit.abort();
  }, []);

  const ticketReference = serviceTicketFailed ? ERROR_GENERATING_TICKET : serviceTicket?.referenceNumber;
  useEffect(() => {
    if (ticketReference) routeToOnboardingError(navigation, ticketReference);
  }, [navigation, ticketReference]);

  return null;
}
