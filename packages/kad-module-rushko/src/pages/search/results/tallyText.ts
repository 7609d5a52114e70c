import { pluralize } from 'kad-engine/text';

export function getResultsTallyText(count?: number, heading?: string) {
  return heading || (count ? `${count} ${pluralize('Result', count)}` : '');
}
