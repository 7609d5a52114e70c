import { useState } from 'react';

/**
 * For an open screen that a navigation returns to with new parameters. `apply` runs while rendering, so it may only set
 * the screen's own state. Going back brings no parameters, and leaves that state as it is.
 */
export function useOnNewParams<Params>(params: Params, apply: (params: Params) => void) {
  const [applied, setApplied] = useState(params);
  if (params === applied) return;
  setApplied(params);
  apply(params);
}
