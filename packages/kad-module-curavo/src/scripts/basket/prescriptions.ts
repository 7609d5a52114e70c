import type { CurrentScript } from 'kad-contracts/pharmacy';
import { emptyWhenNotFound, silently } from '../../handleApiCall';
import { PharmacyScriptApi } from '../api';
import { maxAllowedQuantityOf } from '../cards/medication';

/** What can be ordered on these scripts, by product id. Two patients may need the same medicine. */
function prescribedQuantities(scripts: CurrentScript[]): Record<string, number> {
  const prescribed: Record<string, number> = {};
  for (const line of scripts.flatMap(({ products }) => products ?? []).filter(({ canAddToBasket }) => canAddToBasket)) {
    prescribed[line.productID] = (prescribed[line.productID] ?? 0) + maxAllowedQuantityOf(line);
  }
  return prescribed;
}

/** How much of this script's medicine the customer may still order once it is gone, by product id. */
export function quantitiesWithout(scriptId: string, scripts: CurrentScript[]): Record<string, number> {
  const others = prescribedQuantities(scripts.filter(({ id }) => id !== scriptId));
  const products = scripts.find(({ id }) => id === scriptId)?.products ?? [];
  return Object.fromEntries(products.map(({ productID }) => [productID, others[productID] ?? 0]));
}

export const loadCurrentScripts = async () =>
  emptyWhenNotFound(await silently(() => PharmacyScriptApi.getCurrentScripts(), [404]), {});

/** Undefined when the scripts could not be loaded. */
export async function getPrescribedQuantities(): Promise<Record<string, number> | undefined> {
  const { ok, result } = await loadCurrentScripts();
  return ok ? prescribedQuantities(result.currentScripts ?? []) : undefined;
}
