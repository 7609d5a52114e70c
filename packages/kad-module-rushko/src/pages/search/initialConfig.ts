import { optionalText } from 'kad-engine';

/** The filters and the order with which a product list opens. */
export interface ProductListInitialConfig {
  showDealsOnly?: boolean;
  brands?: string[];
  departments?: string[];
  sort?: string;
  facetOptions?: { name: string; values: string[] }[];
}

/** Keeps what has the right shape of a configuration that a link or a push message brings. */
export function readInitialConfig(value: unknown): ProductListInitialConfig | undefined {
  if (typeof value !== 'object' || value === null) return undefined;
  const { showDealsOnly, brands, departments, sort, facetOptions }: Partial<Record<string, unknown>> = { ...value };
  return {
    showDealsOnly: showDealsOnly === true || undefined,
    brands: isTextList(brands) ? brands : undefined,
    departments: isTextList(departments) ? departments : undefined,
    sort: optionalText(sort),
    facetOptions: Array.isArray(facetOptions)
      ? facetOptions.filter((facet) => typeof facet?.name === 'string' && isTextList(facet.values))
      : undefined,
  };
}

const isTextList = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((item) => typeof item === 'string');
