import { getStore } from '../store/holder';
import type { LoaderRequest } from '../store/ui';

export type LoaderLook = Omit<LoaderRequest, 'isVisible'>;

const tasks = new Set<{ look: LoaderLook }>();

/**
 * For a task that is no single promise. The loader shows, in the look of the newest task, until every task has called
 * the function that it got here; calling it twice does no harm.
 */
export function startLoaderTask(look: LoaderLook = {}): () => void {
  const task = { look };
  tasks.add(task);
  showNewestTask();
  return () => {
    if (tasks.delete(task)) showNewestTask();
  };
}

function showNewestTask() {
  const looks = [...tasks].map(({ look }) => look);
  const newest = looks.at(-1);
  const allowsBack = looks.every((look) => look.allowsBack);
  getStore()
    ?.getActions()
    .ui.toggleLoader(newest ? { ...newest, allowsBack, isVisible: true } : false);
}

/** Covers the app while the task runs, and uncovers it however the task ends, unless another one is still running. */
export async function withLoader<Result>(task: () => Promise<Result>, look?: LoaderLook): Promise<Result> {
  const endTask = startLoaderTask(look);
  try {
    return await task();
  } finally {
    endTask();
  }
}
