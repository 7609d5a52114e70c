/*
 * Shows nothing: a render only calls `unbuilt`, and the props go unread.
 */
import { unbuilt } from 'kad-engine';

export interface ReturnSubmittedModalProps {
  isVisible: boolean;
  onHomeScreen?: boolean;
  onDismissModal: () => void;
}

export function ReturnSubmittedModal(_props: ReturnSubmittedModalProps) {
  unbuilt('returns/ReturnSubmittedModal');
  return null;
}
