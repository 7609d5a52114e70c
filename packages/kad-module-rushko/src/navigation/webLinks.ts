/** What the addresses of the web shop say. Nothing here throws, whatever the link is. */

/** 24 hexadecimal digits that begin with their time of creation, in seconds. */
export function isValidMongoId(text: string): boolean {
  const createdAt = /^[0-9a-f]{24}$/.test(text) ? Number.parseInt(text.slice(0, 8), 16) : 0;
  return createdAt > 0 && createdAt <= Math.floor(Date.now() / 1000);
}

/** The id at the end of a link: it may follow a readable name and a hyphen. */
export function getLastPathSegment(link: string): string {
  const segment = link.slice(link.lastIndexOf('/') + 1).split('?')[0] ?? '';
  return segment.slice(segment.lastIndexOf('-') + 1);
}

/** A text with an invalid escape stays as it is. */
export function decodeUrl(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

const RESERVED = ['pfid', 'plid', 'Search', 'dealsOnly', 'brand', 'department', 'sort', 'departmentIds'];

/** The product list that a search link asks for; nothing without a query. */
export function extractSearchParams(link: string) {
  const query = getQueryParams(link);
  if (!query) return null;
  // A later repeat wins.
  const values = new Map(query);
  const list = (key: string) => piecesOf(values.get(key));
  const facets = [...query]
    .filter(([name]) => !RESERVED.includes(name))
    .map(([name, value]) => ({ name, values: piecesOf(value) ?? [] }))
    .filter((facet) => facet.values.length);
  return withoutEmpty({
    productFilterId: values.get('pfid'),
    productListId: values.get('plid'),
    searchTerm: values.get('Search'),
    initialConfig: withoutEmpty({
      showDealsOnly: values.get('dealsOnly') === 'true',
      brands: list('brand'),
      departments: list('department'),
      sort: values.get('sort'),
      facetOptions: facets.length ? facets : undefined,
    }),
  });
}

export function extractDigitalOrderId(link: string): string | null {
  const id = getQueryParams(link)?.get('digitalOrderId');
  return id && isValidMongoId(id) ? id : null;
}

function getQueryParams(link: string): URLSearchParams | null {
  const query = link.split('?')[1];
  return query ? new URLSearchParams(query) : null;
}

function piecesOf(text = '') {
  const pieces = text
    .split('|')
    .map((piece) => piece.trim())
    .filter(Boolean);
  return pieces.length ? pieces : undefined;
}

function withoutEmpty<Fields extends object>(fields: Fields): Partial<Fields> {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value)) as Partial<Fields>;
}
