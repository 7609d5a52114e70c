/*
 * Runs the hook against played service answers and follows its state through success, failure,
 * retry and a refused path.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createTestStore, playServices } from '../testing';
import { useMarkdown } from './useMarkdown';

/**
 * The text sits in the first component of the first section of the first item, where the hook
 * looks for it.
 */
const page = { data: { Item: [{ sections: [{ components: [{ data: '# Privacy' }] }] }] } };

test('a page that could not load says so, keeps the former text, and loads when tried again', async () => {
  createTestStore();
  const answers = [page, { status: 500 }, page];
  const services = playServices({ '/content//api/v1/': () => answers.shift() ?? { status: 404 } });
  const { result } = renderHook(useMarkdown);
  const seen: unknown[] = [];
  // The last path is refused before a call, which is why four loads make only three requests.
  for (const id of ['legal/privacy policy', 'legal', 'legal', '../../users']) {
    await act(() => result.current.getMarkdownContent(id));
    seen.push([result.current.failed, result.current.content]);
  }
  expect(seen).toEqual([false, true, false, true].map((failed) => [failed, '# Privacy']));
  expect(services.callsTo('/content/').map(({ url }) => url.split('/api/v1')[1])).toEqual([
    '/legal/privacy%20policy',
    '/legal',
    '/legal',
  ]);
});
