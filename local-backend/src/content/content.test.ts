/*
 * Crawls the help and legal texts through the service's own routes, starting from four documents
 * and following their links. Pictures are fetched on the way. At the end the search index must
 * name exactly the answers that the crawl reached.
 */
import { testBackend } from '../testing';
import { contentService } from './service';

const backend = testBackend(contentService);

test('every link, picture and index entry leads somewhere, and every answer is reached by a link', async () => {
  const read = async (id: string): Promise<string> => {
    const { status, body } = await backend.call('GET', `/content//api/v1/${id}`);
    // Comparing pairs makes a failure name the document as well as the status.
    expect([id, status]).toEqual([id, 200]);
    return body.Item[0].sections[0].components[0].data;
  };
  const found = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name = '']) => name);

  const reached = new Set([
    'help-and-support',
    'legal-privacy-policy',
    'legal-terms-and-conditions',
    'legal-terms-and-conditions-kudosavingsplus',
  ]);
  // A Set visits what is added during the loop and skips duplicates, so links in a circle still
  // come to an end.
  for (const id of reached) {
    const text = await read(id);
    for (const linked of found(text, /\((?:faq|legal)\/\/(.*?)\)/g)) reached.add(linked);
    for (const picture of found(text, /\((images\/.*?)\)/g)) {
      expect([picture, (await backend.call('GET', `/content//${picture}`)).status]).toEqual([picture, 200]);
    }
  }
  const indexed = found(await read('search-index'), /name: (details-.*)\.md/g);
  expect(indexed.toSorted()).toEqual([...reached].filter((id) => id.startsWith('details-')).sort());
});
