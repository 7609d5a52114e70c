import { useState } from 'react';

/**
 * Runs while rendering, whenever a navigation brings an open screen new parameters, so `apply` may only set the
 * screen's own state. The back key brings none: the screen then keeps what it holds.
 */
export function useOnArrival<Params>(params: Params, apply: (params: Params) => void) {
  const [applied, setApplied] = useState(params);
  if (params === applied) return;
  setApplied(params);
  apply(params);
}
