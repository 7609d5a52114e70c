import { record } from '../recorder';

interface SearchEntry {
  uniqueIdentifier: string;
  title: string;
  contentDescription: string;
  domain: string;
  keywords: string[];
}

/** No library for the phone's search is connected yet: the entry goes to the recorder. */
export const addToSearchIndex = (entry: SearchEntry) => record('search-index', 'add', entry);
