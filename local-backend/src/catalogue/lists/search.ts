import type { Product } from '../product';
import { hyperProducts } from '../products';

const wordsOf = (text: string): string[] =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/['’]|\p{Mark}/gu, '')
    .match(/\d+(?:\.\d+)?|[a-z]+/g) ?? [];

/** A searched word begins a word of the text, also as its plural, or ends one: "wors" finds boerewors. */
const holdsAll = (words: string[], searched: string[]) =>
  searched.every((wanted) => {
    const singular = wanted.length > 3 ? wanted.replace(/(?:(?<=o|ch|sh)e)?s$/, '') : wanted;
    return words.some(
      (word) => word.startsWith(wanted) || word === singular || (wanted.length > 3 && word.endsWith(wanted)),
    );
  });

const index = hyperProducts
  .toSorted((one, other) => one.id.localeCompare(other.id))
  .map((product) => ({
    product,
    name: wordsOf(product.name),
    title: wordsOf(product.title),
    shelf: wordsOf([product.name, product.department, product.category, product.kind].join(' ')),
  }));

/** The best match first: the full name, then what the product is ("… Milk" before "Milk Chocolate"), then the rest. */
export function search(text: string, withBulk = false): { byName: Product[]; byCategory: Product[] } {
  const searched = wordsOf(text);
  const found = searched.length
    ? index.filter(({ product, shelf }) => (withBulk || !product.isBulk) && holdsAll(shelf, searched))
    : [];
  const rank = ({ name, title }: (typeof index)[number]) => {
    if (name.join() === searched.join()) return 0;
    return holdsAll(title.slice(-1), searched.slice(-1)) ? 1 : 2;
  };
  const byName = found.filter(({ name }) => holdsAll(name, searched));
  return {
    byName: byName.toSorted((one, other) => rank(one) - rank(other)).map(({ product }) => product),
    byCategory: found.filter((entry) => !byName.includes(entry)).map(({ product }) => product),
  };
}
