import type { FastifyInstance } from 'fastify';
import { customerOf } from '../gateway/sessions';
import type { State } from '../state/state';

const popular = ['milk', 'bread', 'chicken', 'coffee', 'avocados', 'toilet paper', 'chocolate', 'eggs'];

export function searchHistoryRoutes(server: FastifyInstance, state: State) {
  const path = '/catalogue/api/v2/search/history';

  server.get<{ Querystring: { limit?: string; userId?: string } }>(path, async (request) => {
    const { limit = 15, userId } = request.query;
    const terms = userId ? customerOf(state, request, userId).searches : popular.map((term) => ({ term }));
    return { terms: terms.slice(0, Number(limit)) };
  });

  server.post<{ Body: { query: string; productId?: string } }>(path, async (request) => {
    const customer = customerOf(state, request);
    const { query: term, productId } = request.body;
    customer.searches = [{ term, productId }, ...customer.searches.filter((search) => search.term !== term)].slice(
      0,
      50,
    );
    return { success: true };
  });

  server.post<{ Body: { query: string } }>(`${path}/delete`, async (request) => {
    const customer = customerOf(state, request);
    customer.searches = customer.searches.filter(({ term }) => term !== request.body.query);
    return { success: true };
  });

  server.post(`${path}/delete/all`, async (request) => {
    customerOf(state, request).searches = [];
    return { success: true };
  });
}
