/*
 * Serves Markdown documents and drawn pictures without a token. A document is read from disk at
 * each call and wrapped in nested lists, down to one component that holds the text. The id
 * `search-index` has no file of its own: its text is put together from the category documents and
 * the answers they link to.
 */
import { readdir, readFile } from 'node:fs/promises';
import type { MarkdownDocument } from 'kad-contracts/content';
import { svgReply } from '../catalogue/pictures/route';
import { sourceFile } from '../core/files';
import { type HttpReply, refuse } from '../core/reply';
import { get } from '../core/route';
import { defineService } from '../core/service';
import { pictures } from './pictures';

/** Help and legal texts; each lies under its own name among the documents. */
export const contentService = defineService({
  name: 'content',
  routes: [
    get('/content/api/v1/:id', { access: 'open' }).answers<MarkdownDocument>(async ({ params: { id } }) => {
      // Only undefined leads to 404; an empty document is still an answer.
      const text =
        (await (id === 'search-index' ? searchIndex() : documentNamed(id))) ?? refuse(404, 'Document not found');
      return { Item: [{ sections: [{ components: [{ data: text }] }] }] };
    }),

    get('/content/images/:name', { access: 'open' }).answers<HttpReply>(({ params }) =>
      svgReply(pictures.get(params.name)?.() ?? refuse(404, 'No such picture')),
    ),
  ],
});

async function documentNamed(id: string) {
  // Neither dots nor slashes pass, so an id cannot lead out of the documents folder.
  if (!/^[a-z0-9-]+$/.test(id)) return undefined;
  return readFile(sourceFile(`content/documents/${id}.md`), 'utf8').catch(() => undefined);
}

const indexEntry = (file: string, title: string, content: string) =>
  `\`\`\`index\n- name: ${file}\n  title: ${title}\n  content: ${content}\n\`\`\``;

/** The questions as the help categories ask them, each with the first paragraph of its answer. */
async function searchIndex() {
  // The order of a directory listing is not guaranteed; sorting keeps the index the same
  // everywhere.
  const files = (await readdir(sourceFile('content/documents'))).filter((file) => file.startsWith('category-')).sort();
  const categories = await Promise.all(files.map((file) => documentNamed(file.replace('.md', ''))));
  // The greedy patterns stay within a line, so a question needs a line of its own.
  const questions = [...categories.join('\n').matchAll(/\[(.*)\]\(faq\/\/(details-.*)\)/g)];
  const entries = questions.map(async ([, question = '', id = '']) => {
    // The first block, before the first blank line, is skipped and the second is taken. An answer
    // that cannot be read gives an empty paragraph.
    const [, paragraph = ''] = (await documentNamed(id))?.split('\n\n') ?? [];
    return indexEntry(`${id}.md`, question, paragraph.trim());
  });
  return [indexEntry('{name}.md', '{title}', '{content}'), ...(await Promise.all(entries))].join('\n\n');
}
