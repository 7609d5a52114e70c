import { assistantActions, assistantState } from '../store';

/** The smart basket's day turns at midnight UTC. */
export const today = () => new Date().toISOString().slice(0, 10);

/** For the screen that hosts the button, while it is in front. The returned function takes button and basket away. */
export function offerNimbi() {
  const { toggleNimbiButton, toggleShowSmartBasket } = assistantActions().smartCart;
  toggleNimbiButton(true);
  return () => {
    toggleNimbiButton(false);
    toggleShowSmartBasket(false);
  };
}

/** At most once a day. The flag and the customer's preferences are the caller's to check. */
export function autoLaunchNimbiSmartBasket() {
  if (assistantState().smartCartConfigs.lastPresentedDate >= today()) return;
  const { smartCart, smartCartConfigs } = assistantActions();
  smartCartConfigs.setLastPresentedDate(today());
  smartCart.toggleShowSmartBasket(true);
}

export function openSmartBasket() {
  const { toggleNimbiButton, toggleShowSmartBasket } = assistantActions().smartCart;
  toggleNimbiButton(false);
  toggleShowSmartBasket(true);
}

export function closeSmartBasket() {
  const { toggleNimbiButton, toggleShowSmartBasket } = assistantActions().smartCart;
  toggleShowSmartBasket(false);
  toggleNimbiButton(true);
}
