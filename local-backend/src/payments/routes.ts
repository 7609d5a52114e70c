/*
 * Registers one GET route that answers with the wallet of the customer found for the request and
 * path id.
 */
import type { FastifyInstance } from 'fastify';
import { customerOf } from '../gateway/sessions';
import type { State } from '../state/state';

export function paymentRoutes(server: FastifyInstance, state: State) {
  server.get<{ Params: { id: string } }>('/payments/api/v1/account/:id', async (request) => ({
    account: customerOf(state, request, request.params.id).wallet,
  }));
}
