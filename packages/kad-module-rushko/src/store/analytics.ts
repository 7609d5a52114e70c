/*
 * Holds one boolean about the reporting of searches. It starts as false and changes through a
 * setter that settersOf builds for its key; the slice is marked as not persisted.
 */
import type { Action } from 'easy-peasy';
import { settersOf } from './setters';

export interface AnalyticsStoreState {
  isPersisted: boolean;
  /** The current search has been reported. */
  data: { hasSearchBehaviourEventTriggered: boolean };
  updateHasSearchBehaviourEventTriggeredAction: Action<AnalyticsStoreState, boolean>;
}

export const ANALYTICS_STORE_INITIAL_STATE = { hasSearchBehaviourEventTriggered: false };

export const analyticsStoreState: AnalyticsStoreState = {
  isPersisted: false,
  data: ANALYTICS_STORE_INITIAL_STATE,
  updateHasSearchBehaviourEventTriggeredAction: settersOf<AnalyticsStoreState>()('hasSearchBehaviourEventTriggered'),
};
