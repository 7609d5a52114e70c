/**
 * The files that a file needs, by which jest finds the tests of a change. A row of `screens.ts` loads its screen when
 * that is opened, so it does not count: or a change to any screen would run every test that has the store. A test that
 * opens a screen by its row imports it as well.
 */
export const extract = (code, file, extractAll) =>
  extractAll(/[\\/]screens\.tsx?$/.test(file) ? code.replaceAll('import(', '(') : code);

/** What jest remembers of the files counts for this very function. */
export const getCacheKey = () => String(extract);
