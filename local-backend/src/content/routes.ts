import { readFile } from 'node:fs/promises';
import type { FastifyInstance } from 'fastify';
import { refuse } from '../refuse';

/** Help and legal texts; each lies under its own name among the documents. */
export function contentRoutes(server: FastifyInstance) {
  server.get<{ Params: { id: string } }>('/content/api/v1/:id', async ({ params }) => {
    const text =
      (/^[a-z0-9-]+$/.test(params.id) && (await documentNamed(params.id))) || refuse(404, 'Document not found');
    return { Item: [{ sections: [{ components: [{ data: text }] }] }] };
  });
}

const documentNamed = (id: string) =>
  readFile(new URL(`./documents/${id}.md`, import.meta.url), 'utf8').catch(() => undefined);
