import { REDACTED } from '../diagnostics/scrub';
import { type SensitiveKind, sensitiveKindOf } from '../diagnostics/sensitiveFields';

export type EventProperties = Record<string, unknown>;

/**
 * Analytics gets the last four digits of an identity number, no secret and no contact detail, at any depth. Not even a
 * hash of these: there are so few mobile numbers that each can be tried.
 */
export function maskPersonalValues(properties: EventProperties): EventProperties {
  return Object.fromEntries(
    Object.entries(properties)
      .filter(([key]) => sensitiveKindOf(key) !== 'contact')
      .map(([key, value]) => [key, maskValue(key, value)]),
  );
}

function maskValue(key: string, value: unknown): unknown {
  if (value == null || value === '' || typeof value === 'boolean') return value;
  if (Array.isArray(value)) return value.map((element) => maskValue(key, element));
  const kind = sensitiveKindOf(key, value);
  if (kind === 'secret') return REDACTED;
  if (typeof value !== 'object') return maskScalar(kind, value);
  return value instanceof Date ? value : maskPersonalValues(value as EventProperties);
}

const maskScalar = (kind: SensitiveKind | undefined, value: unknown) =>
  kind === 'identityNumber' ? String(value).slice(-4) : value;
