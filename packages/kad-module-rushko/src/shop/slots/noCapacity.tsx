import type { FirstAvailableSlots } from 'kad-contracts/capacity';
import { ask, lazyView, whenScreenIsFree } from 'kad-engine';
import { serviceOptionId } from '../../serviceOptions';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled } from '../../session/selectors';
import type { StoreServiceInfo } from '../../session/storeContexts';
import { deliveryActions, deliveryState } from '../../store';
import { isValidDeliverySlot } from './firstSlots';
import { firstSlotOfOption } from './serviceOptions';

const { SixtyMinute, OneDay, AllDeliveries } = serviceOptionId;

const NoCapacityPopup = lazyView(async () => (await import('./NoCapacityPopup')).NoCapacityPopup);

/** Once after each start, and only in the first slot display: the second one has ribbons for it. */
export function tellOfFullDeliveries(firstSlots: FirstAvailableSlots, stores: StoreServiceInfo[]) {
  if (isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2) || deliveryState().app.noCapacityPopupShown) return;
  const served = [SixtyMinute, OneDay].filter((option) =>
    stores.some(({ servedServiceOptions }) => servedServiceOptions.includes(option)),
  );
  const [full, alsoFull] = served.filter((option) => !isValidDeliverySlot(firstSlotOfOption(firstSlots, option)));
  if (!full) return;

  deliveryActions().app.updateNoCapacityPopupShown(true);
  const message = (
    <NoCapacityPopup
      serviceOption={alsoFull ? AllDeliveries : full}
      servicesSixtyMin={served.includes(SixtyMinute)}
      servicesOneDay={served.includes(OneDay)}
    />
  );
  whenScreenIsFree(() => ask({ message, primary: ['Continue Browsing'] }));
}
