import type { OriginalScriptInfo } from 'kad-contracts/pharmacy';
import { formatDateShort } from './dates';

/** Where the paper original of a script is; nothing for a status that the app does not know. */
export function resolveOriginalScriptStatus({ status, receivedTime }: OriginalScriptInfo) {
  switch (status) {
    case 'yes':
      return {
        state: 'received',
        title: 'Original script received',
        receivedAt: formatDateShort(receivedTime),
      } as const;
    case 'no':
      return { state: 'awaiting', title: 'Awaiting original script', receivedAt: '' } as const;
    case 'blocked':
      return { state: 'overdue', title: 'Original script overdue', receivedAt: '' } as const;
    default:
      return undefined;
  }
}
