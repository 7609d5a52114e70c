/*
 * Turns a loosely shaped payload of the assistant service into one recipe card. The recipe is
 * taken from `recipe`, else from the first of `recipes`, else the payload itself is used. Its
 * fields are read under several possible names, its lists become lines of text, and the
 * ingredients that can be bought are split into two groups.
 */
import { type BonusBuys, isNimbiProductAvailableForPurchase } from '../delivery/products';
import { extractBonusBuys } from '../service/nestedPayloads';
import { getList, getObject, getString, isPayload, isText, type Payload, valuesAt } from '../service/payload';

export interface NimbiRecipeCard {
  title: string;
  imageUrl: string;
  summary: { value: string; label: string }[];
  ingredients: string[];
  method: string[];
  serveWith?: string[];
  tip?: string;
  chatId?: string;
  /** The ingredients that can be bought, as the service sent them. */
  products?: { title: string; items: Payload[] }[];
  bonusBuys?: BonusBuys;
}

/** Nothing without a title. A payload that is itself the recipe has no products. */
export function extractRecipeCardPayload(payload: Payload | undefined): NimbiRecipeCard | undefined {
  const nested = getObject(payload?.recipe) ?? getObject(getList(payload, ['recipes'])[0]);
  const recipe = nested ?? payload;
  // The first key that holds a text decides, so a blank `title` gives no card even when
  // `recipeName` is filled.
  const title = getString(recipe, ['title', 'recipeName', 'name']);
  if (!recipe || !title) return undefined;

  // Items without usable text, such as a bare number or a blank step, drop out here and so are not
  // counted as ingredients either.
  const linesOf = (keys: string[]) => getList(recipe, keys).map(lineOf).filter(Boolean);
  const ingredients = linesOf(['ingredients', 'recipeIngredients', 'ingredientList']);
  const chatIdOf = (source: unknown) => getString(source, ['chatId', 'chat_id']);
  return {
    title,
    imageUrl: getString(recipe, ['imageUrl', 'recipeImage', 'image', 'imageURL']) ?? '',
    summary: summaryOf(recipe, ingredients.length),
    ingredients,
    method: linesOf(['method', 'recipeSteps', 'steps', 'instructions']),
    serveWith: unlessEmpty(linesOf(['serveWith', 'serve_with'])),
    tip: getString(recipe, ['tip', 'recipeTip']) || undefined,
    chatId: chatIdOf(payload) || chatIdOf(recipe) || undefined,
    products: nested && unlessEmpty(productGroupsOf(nested)),
    bonusBuys: extractBonusBuys(payload) ?? extractBonusBuys(recipe),
  };
}

const unlessEmpty = <Item>(list: Item[]) => (list.length > 0 ? list : undefined);

/**
 * Amount '1 l' and name 'milk' give '1 l milk'; if one is missing, the other stands alone. A
 * numeric amount is ignored, because only texts are read.
 */
function lineOf(item: unknown): string {
  if (isText(item)) return item.trim();
  const amount = getString(item, ['measurement', 'quantity', 'amount', 'ingredientMeasurement']);
  const name = getString(item, ['ingredientName', 'name', 'title', 'description']);
  return [amount, name].filter(Boolean).join(' ');
}

function summaryOf(recipe: Payload, lineCount: number) {
  // Numbers count here, unlike in the text fields: 4 becomes '4', and 0 stays as '0'. Null moves
  // on to the next key.
  const figure = (label: string, keys: string[], fallback: number | '' = '') => ({
    value: String(valuesAt(recipe, keys).find((value) => value != null) ?? fallback).trim(),
    label,
  });
  return [
    figure('servings', ['recipeServingSize', 'servingSize', 'servings']),
    figure('prep time', ['recipePrepTime', 'prepTime', 'time']),
    figure('ingredients', ['ingredientCount', 'recipeIngredientCount'], lineCount || ''),
  ].filter(({ value }) => value);
}

/**
 * Reads `recipeIngredients` alone: a recipe that lists them under another name still shows its
 * lines but offers no products.
 */
function productGroupsOf(recipe: Payload) {
  const products = getList(recipe, ['recipeIngredients']).filter(isPayload).filter(canBeBought);
  const isPantry = (item: Payload) => item.pantry_item === true || item.pantryItem === true;
  return [
    { title: 'Fresh Ingredients', items: products.filter((item) => !isPantry(item)) },
    { title: 'Pantry Items', items: products.filter(isPantry) },
  ].filter(({ items }) => items.length > 0);
}

const canBeBought = (item: Payload) =>
  !!getString(item, ['id']) &&
  !!getString(item, ['imageId']) &&
  typeof item.priceWithoutDecimal === 'number' &&
  item.priceWithoutDecimal > 0 &&
  isNimbiProductAvailableForPurchase(item);
