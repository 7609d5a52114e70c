import type { MacroFilterOption } from 'kad-contracts/catalogue';
import { MACRO_FILTER_OPTION } from '../constants';
import type { FilterItem } from './filterItems';

export const isMacroFilter = ({ key }: FilterItem) => key === MACRO_FILTER_OPTION;

const macroIdOf = ({ filterId, value }: FilterItem) => filterId || value;

const isMacroFilterWithId = (id: string | undefined, item: FilterItem) => isMacroFilter(item) && macroIdOf(item) === id;

/** For requests. */
export const getSelectedMacroFilterIds = (selected: FilterItem[] = []) =>
  selected.filter(isMacroFilter).flatMap((item) => macroIdOf(item) || []);

/** For a screen's own state: unlike `getSelectedMacroFilterIds` it never falls back to `value`. Nothing uses it yet. */
export const getFilterIds = (selected: FilterItem[] = []) =>
  selected.filter(isMacroFilter).flatMap(({ filterId }) => filterId ?? []);

export const isFilterSelected = (id: string | undefined, selected: FilterItem[] = []) =>
  selected.some((item) => isMacroFilterWithId(id, item));

const removeMacroFilter = (id: string | undefined, selected: FilterItem[] = []) =>
  selected.filter((item) => !isMacroFilterWithId(id, item));

/** A selection holds one macro filter at most. */
const addMacroFilter = (item: FilterItem, selected: FilterItem[] = []) => [
  ...selected.filter((other) => !isMacroFilter(other)),
  item,
];

export function handleSelectMacroFilter(item: FilterItem, selected: FilterItem[] = []): FilterItem[] {
  const id = macroIdOf(item);
  return isFilterSelected(id, selected) ? removeMacroFilter(id, selected) : addMacroFilter(item, selected);
}

/** Gives the selected macro filters the names and counts of the latest options. Unchanged items keep their identity. */
export function hydrateMacroFilter(selected: FilterItem[] = [], options: MacroFilterOption[] = []): FilterItem[] {
  if (!selected.length || !options.length) return selected;
  return selected.map((item) => {
    const option = options.find(({ id }) => isMacroFilterWithId(id, item));
    if (!option) return item;
    const name = option.displayName || option.name || option.id;
    const count = option.count ?? item.count;
    return name === item.name && count === item.count ? item : { ...item, name, count };
  });
}

export const isMacroFilterApplied = (one?: unknown[], other?: unknown[]) => !!(one?.length || other?.length);
