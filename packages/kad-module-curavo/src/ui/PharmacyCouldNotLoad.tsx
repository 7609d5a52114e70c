import { CouldNotLoad } from 'kad-engine';
import { theme } from 'kad-ui-library';

const { curavoDarkTeal, curavoTealTint, curavoTeal } = theme.colors;

/** The app's failed page in the pharmacy's colours. */
export function PharmacyCouldNotLoad({ onRetry }: { onRetry: () => void }) {
  return <CouldNotLoad colors={{ line: curavoDarkTeal, disc: curavoTealTint, button: curavoTeal }} onRetry={onRetry} />;
}
