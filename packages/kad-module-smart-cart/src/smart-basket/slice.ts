import { defineSlice, keepData } from 'kad-engine/slices';

const SMART_CART_STORE_INITIAL_STATE = {
  /** Home is in front. The button has further conditions of its own. */
  showNimbiButton: false,
  showSmartBasket: false,
  /** Products swiped into the basket since the launch. The frame's glow and the Basket tab follow it. */
  basketAnimationCounter: 0,
};

export const smartCartStoreState = defineSlice({
  data: SMART_CART_STORE_INITIAL_STATE,
  atSignOut: keepData,
  setters: {
    toggleNimbiButton: 'showNimbiButton',
    toggleShowSmartBasket: 'showSmartBasket',
    updateBasketAnimationCounter: 'basketAnimationCounter',
  },
});

/** Dates are UTC days, "YYYY-MM-DD". */
const SMART_CART_CONFIGS = {
  /** When the smart basket last opened by itself. */
  lastPresentedDate: '',
  /** Where the customer left the deck, counted from 1 among the cards that were not swiped away. */
  smartBasketCarouselPosition: 0,
  smartBasketCarouselPositionDate: '',
};

export const smartCartConfigs = defineSlice({
  data: SMART_CART_CONFIGS,
  isPersisted: true,
  atSignOut: keepData,
  setters: { setLastPresentedDate: 'lastPresentedDate' },
  actions: {
    setSmartBasketCarouselPosition(data, { position, date }: { position: number; date: string }) {
      data.smartBasketCarouselPosition = position;
      data.smartBasketCarouselPositionDate = date;
    },
  },
});
