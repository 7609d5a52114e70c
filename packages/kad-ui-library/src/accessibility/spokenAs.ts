import type { ReactNode } from 'react';

/** Props for a control whose label differs from the texts in it. It may hold no other control. */
export const spokenAs = (accessibilityLabel: string | undefined, children: ReactNode) => ({
  accessibilityLabel,
  children,
});
