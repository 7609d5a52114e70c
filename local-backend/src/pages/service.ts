import type { Success } from 'kad-contracts/common';
import type { Page, PageResponse, PopUpsResponse } from 'kad-contracts/pages';
import * as v from 'valibot';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { queryInteger, text } from '../core/schemas';
import { defineService } from '../core/service';
import { homePage, pagesById } from './homePage';

const paging = v.object({ pageNumber: v.optional(queryInteger(1), '1'), pageSize: v.optional(queryInteger(1), '25') });

export const pagesService = defineService({
  name: 'pages',
  routes: [
    post('/pages/api/v2/app-home-screen-view', { query: paging }).answers<PageResponse>(({ query }) =>
      paged(homePage, query),
    ),

    post('/pages/api/v2/app-screen-view', { query: paging, body: v.object({ screenId: text }) }).answers<PageResponse>(
      ({ body, query }) => paged(pagesById.get(body.screenId) ?? refuse(404, 'Page not found'), query),
    ),

    // No campaign runs; journeys play one with a fault that answers for this call.
    get('/pages/api/v2/popup/user/:customerId/device/:deviceId/active').answers<PopUpsResponse>(() => ({ popUps: [] })),

    post('/pages/api/v1/popup/viewed-save', { body: v.object({ popUpId: text }) }).answers<Success>(() => ({
      success: true,
    })),
  ],
});

function paged(screen: Page, { pageNumber, pageSize }: v.InferOutput<typeof paging>): PageResponse {
  const end = pageNumber * pageSize;
  const sections = screen.sections.slice(end - pageSize, end);
  return { item: { screen: { ...screen, sections }, hasMoreSections: end < screen.sections.length } };
}
