/** What a link inside a help or legal text hands to the screen that opens. */
export interface HelpCategoryParams {
  /** The document to load. */
  categoryPath: string;
  categoryName: string;
  /** The first word of the path, such as "category". */
  screenType: string;
  /** The whole text of the link. */
  content: string;
}

/** Links read `faq//category-delivery`; their text may begin with a mark for an icon: `(icon: bike) Delivery`. */
export function categoryOf(href: string, text: string): HelpCategoryParams {
  const slashes = href.indexOf('//');
  const categoryPath = slashes < 0 ? href : href.slice(slashes + 2);
  const endOfMark = text.indexOf(')');
  const hasMark = text.includes('(icon:') && endOfMark > 1;
  return {
    categoryPath,
    categoryName: hasMark ? text.slice(endOfMark + 2) : text,
    screenType: (categoryPath.split('-')[0] ?? '').trim(),
    content: text,
  };
}
