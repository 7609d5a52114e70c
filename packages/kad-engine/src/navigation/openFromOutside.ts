import { addBreadcrumb } from 'kad-platform/crash-reporting';
import { engineCore } from '../core/EngineCore';
import { readParams } from './outsideParams';
import { navigateUnchecked } from './safeNavigate';

/**
 * The one way in for route names that the compiler cannot check: links, push messages, ads and server content.
 * Anyone can write those, so a screen opens only if its row allows it, with the parameters that the row names.
 */
export function openFromOutside(name: string, params?: unknown) {
  const allowed = allowedFromOutside(name, params);
  if (allowed) navigateUnchecked(name, allowed);
  else addBreadcrumb('Route from outside refused', 'navigation', { name });
}

/** The parameters with which `openFromOutside` would open the screen; nothing when it would refuse. */
export function allowedFromOutside(name: string, params?: unknown) {
  const fromOutside = engineCore.getScreen(name)?.fromOutside;
  if (!fromOutside) return undefined;
  return fromOutside === true ? {} : readParams(fromOutside, params);
}
