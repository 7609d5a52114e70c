/*
 * Registers the page and pop-up routes directly on a Fastify server. Both screen routes end in
 * pageAnswer, which cuts one page of sections out of a screen; the pop-up routes give fixed
 * replies.
 */
import type { FastifyInstance } from 'fastify';
import { refuse } from '../refuse';
import { homePage, pagesById } from './homePage';

interface PageRequest {
  Querystring: { pageNumber?: string; pageSize?: string };
  Body: { screenId?: string };
}

export function pageRoutes(server: FastifyInstance) {
  server.post<PageRequest>('/pages/api/v2/app-home-screen-view', async ({ query }) => pageAnswer(homePage, query));

  server.post<PageRequest>('/pages/api/v2/app-screen-view', async ({ body, query }) =>
    pageAnswer(pagesById.get(body.screenId ?? '') ?? refuse(404, 'Page not found'), query),
  );

  // No campaign runs; journeys play one with a fault that answers for this call.
  server.get('/pages/api/v2/popup/user/:userId/device/:deviceId/active', async () => ({ popUps: [] }));
  server.post('/pages/api/v1/popup/viewed-save', async () => ({ success: true }));
}

function pageAnswer(screen: typeof homePage, { pageNumber = '1', pageSize = '25' }: PageRequest['Querystring']) {
  // Query values arrive as text, hence Number. Page 2 of size 25 gives end 50 and the slice from
  // 25 to 50, with more to come only if the screen has over 50 sections.
  const end = Number(pageNumber) * Number(pageSize);
  const sections = screen.sections.slice(end - Number(pageSize), end);
  return { item: { screen: { ...screen, sections }, hasMoreSections: end < screen.sections.length } };
}
