import type { AppliedCoupon } from 'kad-contracts/plan';
import { defineSlice } from 'kad-engine/slices';

/** The validated promo code for the plan's next payment. */
export const checkoutPromo = defineSlice({
  data: { promo: null as AppliedCoupon | null },
  setters: { setPromo: 'promo' },
  actions: { clearPromo: () => ({ promo: null }) },
});
