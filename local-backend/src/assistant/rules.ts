/*
 * Answers a typed question by trying patterns and word matches in a fixed order: a basket order,
 * then a dish, then a product search. Only a basket order changes anything, through putInBasket.
 * One that finds no product ends in the product search too, and a search without results falls
 * back to a dish sharing a word with the question. The pills are themselves questions for these
 * rules, so new wording must still fit the patterns.
 */
import { dealFor } from '../catalogue/deals';
import { search } from '../catalogue/lists/search';
import type { Product } from '../catalogue/product';
import { offerFor, type Shopper } from '../catalogue/productItem';
import { shelvedProducts } from '../catalogue/products';
import { putInBasket } from './basketOrder';
import { cookbook, type Dish } from './cookbook';

export const PROMPTS = ['What can I cook tonight?', 'Show me snacks on promotion', 'Put milk in my basket'] as const;
const [COOK, SNACKS] = PROMPTS;
const MOST_PRODUCTS = 10;

/**
 * "Add 2 x milk to my basket" gives the count 2 and the name "milk". A count cannot begin with 0,
 * so "add 0 milk to my cart" takes "0 milk" as the name.
 */
const BASKET_ORDER =
  /^(?:please )?(?:put|add) (?:([1-9]\d*) (?:x )?|an? |some |the )?(.+?) (?:in|into|to) my (?:basket|cart)\b/i;
const WISH_TO_COOK = /\b(?:cook|dinner|recipes?)\b/i;
/**
 * The g flag makes replace remove every such word. This shared pattern is asked with search,
 * because test would go on from its lastIndex.
 */
const WISH_FOR_DEALS = /\b(?:promotions?|specials?|deals?|sale)\b/gi;
const FILLERS = new Set(
  (
    'a about an and any anything are buy can could do does find for get give have hello hey hi how i in is it like ' +
    'looking me my need of on or please sell show some thank thanks that the there these this to want what where ' +
    'which with would you your'
  ).split(' '),
);

export interface Answer {
  text: string;
  pills: string[];
  products?: Product[];
  dish?: Dish;
  hasChangedCart?: boolean;
}

/** No language model: the first rule that fits decides. `turn` counts the questions so far, to vary the dish. */
export function answerTo(shopper: Shopper, question: string, turn: number): Answer {
  const [, count = '1', wanted] = BASKET_ORDER.exec(question.trim()) ?? [];
  if (wanted) return basketAnswer(shopper, wanted, Number(count));

  const words = wordsOf(question.replace(WISH_FOR_DEALS, ''));
  // 1 when every word of the title is in the question, 0.5 when one of two is, 0 when none is.
  const shareOf = ({ title }: Dish) =>
    wordsOf(title).filter((word) => words.includes(word)).length / wordsOf(title).length;
  // A share of 0 is falsy, so filter drops it; equal shares keep the cookbook's order.
  const [named] = cookbook.filter(shareOf).toSorted((one, other) => shareOf(other) - shareOf(one));
  // A dish picked by turn shares no word with the question, so only WISH_TO_COOK lets it through
  // below.
  const dish = named ?? cookbook[turn % cookbook.length];
  if (dish && (shareOf(dish) === 1 || WISH_TO_COOK.test(question))) return recipeAnswer(dish);

  // One word of a title, such as "cheese", asks for products where there are any.
  const answer = productsAnswer(shopper, words, question.search(WISH_FOR_DEALS) >= 0);
  return !answer.products && named ? recipeAnswer(named) : answer;
}

/**
 * A dot counts inside a word but not at its end: "1.5" stays whole, "milk." becomes "milk".
 */
const wordsOf = (text: string) =>
  (text.toLowerCase().match(/[\p{L}\d.]*[\p{L}\d]/gu) ?? []).filter((word) => !FILLERS.has(word));

const matchesOf = (words: string) => Object.values(search(words)).flat();

function basketAnswer(shopper: Shopper, wanted: string, count: number): Answer {
  const [product] = matchesOf(wanted);
  if (!product) {
    const similar = productsAnswer(shopper, wordsOf(wanted), false);
    if (similar.products) return similar;
    return { text: 'I found no product of that name, so your basket is as it was.', pills: [...PROMPTS] };
  }
  const refusal = putInBasket(shopper, product, count);
  if (refusal) return { text: `I could not add **${product.name}**: ${refusal}.`, pills: [COOK, SNACKS] };
  const text = `I added ${count} × **${product.name}** to your basket.`;
  return { text, products: [product], hasChangedCart: true, pills: [COOK, SNACKS] };
}

export function recipeAnswer(dish: Dish): Answer {
  const next = cookbook[(cookbook.indexOf(dish) + 1) % cookbook.length];
  return {
    text: `How about **${dish.title}**? It serves ${dish.servings} and takes ${dish.minutes} minutes.\n\n${dish.method[0]} The full recipe has the rest.`,
    dish,
    pills: [`${next?.title} recipe`, SNACKS],
  };
}

function productsAnswer(shopper: Shopper, words: string[], wantsDeals: boolean): Answer {
  if (words.length === 0 && !wantsDeals) return { text: 'Tell me what you are looking for.', pills: [...PROMPTS] };
  const isWanted = (product: Product) => {
    const { isInStock, isRanged, isListed, isOnPromotion } = offerFor(shopper, product);
    return isInStock && isRanged && isListed && (!wantsDeals || isOnPromotion || !!dealFor(shopper.customer, product));
  };
  const byAllWords = words.length === 0 && wantsDeals ? shelvedProducts : matchesOf(words.join(' '));
  // Single words are tried only when the joint search finds nothing, not when isWanted later
  // rejects what it found.
  const matches = byAllWords.length > 0 ? byAllWords : words.filter((word) => word.length > 2).flatMap(matchesOf);
  // One product can match several words, so duplicates go before the cut to ten.
  const products = [...new Set(matches)].filter(isWanted).slice(0, MOST_PRODUCTS);
  const [first] = products;
  if (!first) return { text: 'I found no products for that. Try another word, or one of these.', pills: [...PROMPTS] };
  return {
    text: `Here is what I found ${wantsDeals ? 'on promotion ' : ''}at your store. Tap **+** to add one to your basket.`,
    products,
    pills: [`Put ${first.title} in my basket`, COOK],
  };
}
