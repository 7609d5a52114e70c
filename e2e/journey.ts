import type { Backend } from './backend';
import type { Customer } from './customer';

export type Story = (people: { customer: Customer; backend: Backend }) => Promise<void>;

export const journeys: { name: string; story: Story }[] = [];

/** A walk through the app as a customer would take it, from a fresh phone and the seeded back end. */
export function journey(name: string, story: Story) {
  journeys.push({ name, story });
}
