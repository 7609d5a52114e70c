import { getStore } from '../store/holder';
import type { LoaderRequest } from '../store/ui';

/** Covers the app while the task runs, and uncovers it however the task ends. */
export async function withLoader<Result>(
  task: () => Promise<Result>,
  look: Omit<LoaderRequest, 'isVisible'> = {},
): Promise<Result> {
  const toggleLoader = getStore()?.getActions().ui.toggleLoader;
  toggleLoader?.({ ...look, isVisible: true });
  try {
    return await task();
  } finally {
    toggleLoader?.(false);
  }
}
