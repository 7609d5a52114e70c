import { openLinkIfAllowed } from 'kad-engine';

/** Opens the dialler for "phone" and the mail app for "email". */
export function openContact(kind: string, value?: string | null) {
  if (!value) return;
  if (kind === 'phone') openLinkIfAllowed(`tel:${value.replaceAll(' ', '')}`);
  // What follows a "?" would fill in further recipients and a text.
  if (kind === 'email') openLinkIfAllowed(`mailto:${value.split('?')[0]}`);
}
