import { getStore } from '../store/holder';
import type { LoaderRequest } from '../store/ui';

let running = 0;

/** Covers the app while the task runs, and uncovers it however the task ends, unless another one is still running. */
export async function withLoader<Result>(
  task: () => Promise<Result>,
  look: Omit<LoaderRequest, 'isVisible'> = {},
): Promise<Result> {
  const toggleLoader = getStore()?.getActions().ui.toggleLoader;
  running += 1;
  toggleLoader?.({ ...look, isVisible: true });
  try {
    return await task();
  } finally {
    running -= 1;
    if (running === 0) toggleLoader?.(false);
  }
}
