/*
 * Calls `unbuilt` whenever it renders and shows nothing, even with `isVisible` set.
 */
import { unbuilt } from 'kad-engine';

export interface ReturnPeekabooModalProps {
  isVisible: boolean;
  returnId?: string;
  returnGroupId?: string;
  onDismiss: () => void;
}

export function ReturnPeekabooModal(_props: ReturnPeekabooModalProps) {
  unbuilt('returns/ReturnPeekabooModal');
  return null;
}
