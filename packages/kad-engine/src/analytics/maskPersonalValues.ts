import { fingerprintOf } from 'kad-platform/fingerprint';
import { REDACTED } from '../diagnostics/scrub';
import { type SensitiveKind, sensitiveKindOf } from '../diagnostics/sensitiveFields';

export type EventProperties = Record<string, unknown>;

/** Analytics gets the last four digits of an identity number, a hash of a contact detail, and no secret, at any depth. */
export async function maskPersonalValues(properties: EventProperties): Promise<EventProperties> {
  const masked = Object.entries(properties).map(async ([key, value]) => [key, await maskValue(key, value)]);
  return Object.fromEntries(await Promise.all(masked));
}

async function maskValue(key: string, value: unknown): Promise<unknown> {
  if (value == null || value === '' || typeof value === 'boolean') return value;
  if (Array.isArray(value)) return Promise.all(value.map((element) => maskValue(key, element)));
  const kind = sensitiveKindOf(key, value);
  if (kind === 'secret') return REDACTED;
  if (typeof value !== 'object') return maskScalar(kind, value);
  return value instanceof Date ? value : maskPersonalValues(value as EventProperties);
}

function maskScalar(kind: SensitiveKind | undefined, value: unknown) {
  if (kind === 'identityNumber') return String(value).slice(-4);
  return kind === 'contact' ? fingerprintOf(String(value).trim().toLowerCase()) : value;
}
