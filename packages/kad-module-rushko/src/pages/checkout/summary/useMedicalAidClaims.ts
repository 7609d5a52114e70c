import type { DeliveryCart } from 'kad-contracts/orders';
import { safeNavigate } from 'kad-engine';
import type { Product } from '../../../shop/catalogue/product';
import { getClaimableMedicineSummary } from '../rules/claimableMedicine';

export function useMedicalAidClaims(
  medicalAidClaimViews: unknown[] | undefined,
  cart: DeliveryCart,
  products: Product[],
) {
  const summary = getClaimableMedicineSummary(cart, products);
  return {
    ...summary,
    hasClaimableMedicine: summary.claimableMedicineItemCount > 0,
    goToMedicalAidClaim: () => safeNavigate('module-curavo-Make Medical Aid Claim', { medicalAidClaimViews }),
  };
}
