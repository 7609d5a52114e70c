import { CouldNotLoad } from 'kad-engine';
import { theme } from 'kad-ui-library';

const { curavoDarkTeal, curavoTealTint, curavoTeal } = theme.colors;

/** For the emblems of its empty pages. */
export const pharmacyEmblem = { color: curavoDarkTeal, discColor: curavoTealTint };

/** The app's failed page in the pharmacy's colours. */
export function PharmacyCouldNotLoad({ onRetry }: { onRetry: () => void }) {
  return <CouldNotLoad {...pharmacyEmblem} buttonColor={curavoTeal} onRetry={onRetry} />;
}
