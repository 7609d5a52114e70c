/*
 * Renders nothing: it calls unbuilt with its own path and returns null.
 */
import { unbuilt } from 'kad-engine';

export function DigitalOrderSuccessHeader() {
  unbuilt('digital/DigitalOrderSuccessHeader');
  return null;
}
