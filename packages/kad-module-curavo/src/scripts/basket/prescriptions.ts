import type { CurrentScript } from 'kad-contracts/pharmacy';
import { emptyWhenNotFound, silently } from '../../handleApiCall';
import { PharmacyScriptApi } from '../api';
import { maxAllowedQuantityOf } from '../cards/medication';

/** What can be ordered on these scripts: by product id, the most that one of them prescribes. */
function prescribedQuantities(scripts: CurrentScript[]): Record<string, number> {
  const prescribed: Record<string, number> = {};
  for (const line of scripts.flatMap(({ products }) => products ?? []).filter(({ canAddToBasket }) => canAddToBasket)) {
    prescribed[line.productID] = Math.max(prescribed[line.productID] ?? 0, maxAllowedQuantityOf(line));
  }
  return prescribed;
}

/** The products that the customer may no longer order once this script is gone. */
export function medicineOnlyOn(scriptId: string, scripts: CurrentScript[]): string[] {
  const others = prescribedQuantities(scripts.filter(({ id }) => id !== scriptId));
  const products = scripts.find(({ id }) => id === scriptId)?.products ?? [];
  return products.map(({ productID }) => productID).filter((id) => !others[id]);
}

export const loadCurrentScripts = async () =>
  emptyWhenNotFound(await silently(() => PharmacyScriptApi.getCurrentScripts(), [404]), {});

/** Undefined when the scripts could not be loaded. */
export async function getPrescribedQuantities(): Promise<Record<string, number> | undefined> {
  const { ok, result } = await loadCurrentScripts();
  return ok ? prescribedQuantities(result.currentScripts ?? []) : undefined;
}
