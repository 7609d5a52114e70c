/** "Fruit & Veg" becomes "fruitVeg": the part of a journey's name that says which page it was. */
export function spaceToCamelCase(text: string): string {
  return text
    .split(' ')
    .map((word, index) => (index === 0 ? word.toLowerCase() : word.charAt(0).toUpperCase() + word.slice(1)))
    .join('')
    .replace(/[^\w\s]/g, '');
}
