import { readFile } from 'node:fs/promises';
import type { MarkdownDocument } from 'kad-contracts/content';
import { sourceFile } from '../core/files';
import { refuse } from '../core/reply';
import { get } from '../core/route';
import { defineService } from '../core/service';

/** Help and legal texts; each lies under its own name among the documents. */
export const contentService = defineService({
  name: 'content',
  routes: [
    get('/content/api/v1/:id', { access: 'open' }).answers<MarkdownDocument>(async ({ params }) => {
      const text = (await documentNamed(params.id)) ?? refuse(404, 'Document not found');
      return { Item: [{ sections: [{ components: [{ data: text }] }] }] };
    }),
  ],
});

async function documentNamed(id: string) {
  if (!/^[a-z0-9-]+$/.test(id)) return undefined;
  return readFile(sourceFile(`content/documents/${id}.md`), 'utf8').catch(() => undefined);
}
