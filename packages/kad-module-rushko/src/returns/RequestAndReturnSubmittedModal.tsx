/*
 * Draws nothing, whatever its props say, and reports its own name to `unbuilt` on each render.
 */
import { unbuilt } from 'kad-engine';

export interface RequestAndReturnSubmittedModalProps {
  isVisible: boolean;
  creditAmount?: string;
  onDismissModal: () => void;
}

export function RequestAndReturnSubmittedModal(_props: RequestAndReturnSubmittedModalProps) {
  unbuilt('returns/RequestAndReturnSubmittedModal');
  return null;
}
