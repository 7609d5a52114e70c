/*
 * Defines the pages service: the routes for Home and for named screens, joined by the pop-up and
 * sponsored-list routes. A screen is picked first, by banner or by screen id, and paged then cuts
 * the requested sections out of it.
 */
import type { PageResponse } from 'kad-contracts/pages';
import * as v from 'valibot';
import { banner } from '../catalogue/lists/request';
import { refuse } from '../core/reply';
import { post } from '../core/route';
import { queryInteger, storeContexts, text } from '../core/schemas';
import { defineService } from '../core/service';
import { seededCustomer } from '../customer/customer';
import { pagesById, pharmacyHome } from './furtherPages';
import { homePageOf } from './homePage';
import { popUpRoutes } from './popUps';
import type { Page } from './sections';
import { sponsoredListRoute } from './sponsoredLists';

/**
 * Merging into State gives shop.state.pages its type; the seed below must return this same shape.
 */
declare module '../core/shop' {
  interface State {
    /** The uid of the one customer who gets pop-ups. */
    pages: { popUpAudience: string };
  }
}

/**
 * The defaults are text because they go through queryInteger like a value from the address.
 */
const paging = v.object({ pageNumber: v.optional(queryInteger(1), '1'), pageSize: v.optional(queryInteger(1), '25') });

export const pagesService = defineService({
  name: 'pages',
  seed: (shop) => ({ popUpAudience: seededCustomer(shop, 7).uid }),
  routes: [
    post('/pages/api/v2/app-home-screen-view', {
      query: paging,
      body: v.object({ storeContexts, banner }),
    }).answers<PageResponse>(({ customer, body, query }) =>
      paged(body.banner === 'curavo' ? pharmacyHome : homePageOf(customer), query),
    ),

    post('/pages/api/v2/app-screen-view', {
      query: paging,
      body: v.object({ storeContexts, screenId: text }),
    }).answers<PageResponse>(({ body, query }) =>
      paged(pagesById.get(body.screenId) ?? refuse(404, 'Page not found'), query),
    ),

    ...popUpRoutes,
    sponsoredListRoute,
  ],
});

/**
 * For page 2 of size 40, end is 80 and the slice starts at 40, which leaves two of Home's 42
 * sections. Past the last section the slice is empty and hasMoreSections is false. The spread
 * makes a new screen, so the shared page objects keep all their sections.
 */
function paged(screen: Page, { pageNumber, pageSize }: v.InferOutput<typeof paging>): PageResponse {
  const end = pageNumber * pageSize;
  const sections = screen.sections.slice(end - pageSize, end);
  return { item: { screen: { ...screen, sections }, hasMoreSections: end < screen.sections.length } };
}
