interface IndexEntry {
  /** The answer's document. */
  path: string;
  title: string;
  /** The entry as it is written; twins count as one result. */
  text: string;
  /** Its place in the index. */
  key: number;
}

const SHORTEST_TERM = 3;
const INDEX_FENCE = /^(`{3,}|~{3,}) *index *\r?\n(.*?)^\1/gms;
const ENTRY = /^.{2,}?name: (.*?)\.md.*?title: (.*?)content: /s;

/** The entries of the document "search-index", without its template and whatever is malformed. */
export function readSearchIndex(markdown: string): IndexEntry[] {
  return [...markdown.matchAll(INDEX_FENCE)].flatMap(([, , text = ''], key) => {
    const [, path, title] = ENTRY.exec(text) ?? [];
    if (!path || !title || text.toLowerCase().includes('{title}')) return [];
    return { path: path.trim(), title: title.trim(), text, key };
  });
}

export interface Match extends IndexEntry {
  /** The title before, in and after the term's first occurrence. */
  parts: [string, string, string];
}

export function searchTitles(entries: IndexEntry[], term: string): Match[] {
  if (term.length < SHORTEST_TERM) return [];
  return entries.flatMap((entry): Match[] => {
    const { title } = entry;
    const start = title.toLowerCase().indexOf(term.toLowerCase());
    const end = start + term.length;
    return start < 0 ? [] : [{ ...entry, parts: [title.slice(0, start), title.slice(start, end), title.slice(end)] }];
  });
}
