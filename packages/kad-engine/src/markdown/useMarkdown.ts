/*
 * Keeps the state of one document: a load clears the last failure, fetches, and then replaces the
 * text or marks the load as failed.
 */
import { useRef, useState } from 'react';
import type { ApiFailure } from '../calls/types';
import { MarkdownApi } from './MarkdownApi';

/** Loads a help or legal document. `failed` also tells of a time-out, which has no `error`. */
export function useMarkdown() {
  const [error, setError] = useState<ApiFailure | null>(null);
  const [failed, setFailed] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [content, setContent] = useState('');
  const latestLoad = useRef(0);

  async function getMarkdownContent(documentId: string): Promise<void> {
    latestLoad.current += 1;
    const load = latestLoad.current;
    setIsLoading(true);
    setError(null);
    setFailed(false);
    const answer = await MarkdownApi.getMarkdownContent(documentId);
    // Only the newest load may write state. If load 1 answers after load 2 began, its answer is
    // dropped and the loading flag stays on for load 2.
    if (load !== latestLoad.current) return;
    setIsLoading(false);
    setError(answer.error);
    const text = answer.result?.Item?.[0]?.sections?.[0]?.components?.[0]?.data;
    // An empty text counts as a failure too, and the former text stays.
    if (text) setContent(text);
    else setFailed(true);
  }

  return { error, failed, isLoading, content, getMarkdownContent };
}
