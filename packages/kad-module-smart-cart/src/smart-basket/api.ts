/*
 * Builds the smart basket's two requests, a page of suggestions and a report of interactions, from
 * the current shopper context and delivery state, and hands them to NimbiApi.
 */
import type { NimbiInteraction } from 'kad-contracts/suggestions';
import { getNimbiState } from '../delivery/state';
import { NimbiApi } from '../service/NimbiApi';
import { getPromotionalParameters, getShopperContext } from '../service/request';

export function fetchNimbiRecommendations(pageNumber: number, lastCardPos?: number, signal?: AbortSignal) {
  // A context without a location sends an empty object instead of undefined.
  const { location = {}, ...shopper } = getShopperContext();
  const request = { ...shopper, lastCardPos, location, promotionalParameters: getPromotionalParameters() };
  return NimbiApi.getRecommendations(pageNumber, request, signal);
}

export function sendNimbiInteractions(actions: NimbiInteraction['action'][]) {
  const { userId } = getNimbiState();
  return NimbiApi.sendInteractions(actions.map((action) => ({ action, userId })));
}
