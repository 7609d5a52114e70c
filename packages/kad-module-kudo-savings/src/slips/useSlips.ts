/*
 * Loads the slips of the last 31 days and the list of stores, and joins both loads into one page
 * state. On each render the raw slips go through `listSlips` and then through the chosen sorts in
 * turn.
 */
import { subDays } from 'date-fns/subDays';
import { formatDateAs, joinLoads, useLoad } from 'kad-engine';
import { useState } from 'react';
import { currentSession } from '../profile';
import { showFailureToast } from '../ui/showFailureToast';
import { SlipsAndSavingsApi } from './api';
import { listSlips, SortCases, sortSlips } from './listedSlips';

const DAYS_SHOWN = 31;

export interface DateRange {
  from: Date;
  to: Date;
}

export function useSlips() {
  // The initialiser runs once, so a reload asks for the same days: a page mounted on 31 March 2026
  // keeps starting from 28 February.
  const [range] = useState<DateRange>(() => ({ from: subDays(new Date(), DAYS_SHOWN), to: new Date() }));
  const slips = useLoad(['tillSlips'], () => loadSlips(range), { onFailure: showFailureToast });
  const stores = useLoad(['tillSlipStores'], SlipsAndSavingsApi.getStores, { onFailure: showFailureToast });
  const page = joinLoads(slips, stores);
  // Every sort chosen so far is kept: an earlier one breaks the ties of a later one.
  const [sorts, setSorts] = useState<SortCases[]>([]);

  // A loaded answer without an array counts as no slips, so `hasNone` is true for it, but not
  // before data has arrived.
  const received = Array.isArray(slips.data?.response) ? slips.data.response : [];
  // The stores stay undefined until they have loaded, and become an empty list if the answer lacks
  // them.
  const listed = listSlips(page.isLoading ? [] : received, stores.data && (stores.data.response?.stores ?? []));

  return {
    range,
    isLoading: page.isLoading,
    slips: sorts.reduce(sortSlips, listed),
    /** Only after the slips or their stores failed to load. */
    retry: page.failure && page.reload,
    hasNone: slips.data !== undefined && received.length === 0,
    sortOption: sorts.at(-1) ?? SortCases.Latest,
    sortBy: (option: SortCases) => setSorts([...sorts, option]),
  };
}

const loadSlips = ({ from, to }: DateRange) =>
  SlipsAndSavingsApi.getSlips({
    uid: currentSession().uid,
    startDate: formatDateAs(from, 'yyyy-MM-dd'),
    endDate: formatDateAs(to, 'yyyy-MM-dd'),
    maxRows: '100',
  });
