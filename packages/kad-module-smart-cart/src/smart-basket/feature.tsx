import { type Feature, lazyView, useIsFirstPageShown } from 'kad-engine';
import { useNimbiState } from '../delivery/state';
import { autoLaunchNimbiSmartBasket, offerNimbi } from './opening';
import { smartCartConfigs, smartCartStoreState } from './slice';

const NimbiButton = lazyView(async () => (await import('./button/NimbiButton')).NimbiButton);
const SmartCart = lazyView(async () => (await import('./SmartCart')).SmartCart);

/** The root mounts both views before anyone has signed in. Each customer who has the assistant gets them afresh. */
const forEachCustomer = (Component: typeof SmartCart) =>
  function ForCustomer() {
    const userId = useNimbiState(({ nimbiEnabled, userId }) => nimbiEnabled && userId);
    return userId ? <AfterFirstPage key={userId} Component={Component} /> : null;
  };

const AfterFirstPage = ({ Component }: { Component: typeof SmartCart }) => useIsFirstPageShown() && <Component />;

declare module 'kad-engine/registry' {
  interface RegistryMethods {
    'module-smart-cart-offerNimbi': typeof offerNimbi;
    'module-smart-cart-autoLaunchNimbiSmartBasket': typeof autoLaunchNimbiSmartBasket;
  }
}

export const smartBasketFeature: Feature = {
  slices: { smartCartStoreState, smartCartConfigs },
  components: {
    'module-smart-cart-NimbiButton': forEachCustomer(NimbiButton),
    'module-smart-cart-SmartCart': forEachCustomer(SmartCart),
  },
  methods: {
    'module-smart-cart-offerNimbi': offerNimbi,
    'module-smart-cart-autoLaunchNimbiSmartBasket': autoLaunchNimbiSmartBasket,
  },
};
