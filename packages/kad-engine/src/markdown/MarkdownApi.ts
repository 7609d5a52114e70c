/*
 * Fetches one document of the content service by its path, and refuses paths with dot segments
 * before any call is made.
 */
import type { MarkdownDocument } from 'kad-contracts/content';
import { MARKDOWN_URL } from '../calls/endpoints';
import { makeApiCall } from '../calls/makeApiCall';
import { handleApiError } from '../calls/results';
import type { APIResponse } from '../calls/types';
import { ENGINE_MODULE_ID } from '../constants';

export const MarkdownApi = {
  /** The path may come from a link; it must not lead out of the documents. */
  getMarkdownContent: async (path: string): Promise<APIResponse<MarkdownDocument>> => {
    const segments = path.split('/');
    if (segments.some((segment) => segment === '.' || segment === '..')) {
      return handleApiError({ message: 'There is no such document' });
    }
    // Each segment is encoded by itself, so the slashes between them stay: `legal/privacy policy`
    // becomes `legal/privacy%20policy`.
    const url = `${MARKDOWN_URL}/${segments.map(encodeURIComponent).join('/')}`;
    return makeApiCall({ method: 'GET', url, moduleId: ENGINE_MODULE_ID });
  },
};
