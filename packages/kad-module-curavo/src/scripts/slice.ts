import { defineSlice } from 'kad-engine/slices';
import type { SessionTask } from './basket/promptRule';

type SessionTasks = Record<'renderCreateProfilePrompt', SessionTask>;

const APP_SESSION_TASKS_INITIAL_STATE: SessionTasks = {
  renderCreateProfilePrompt: { actioned: false, lastActionedAt: null },
};

/** What happens once in a run of the app. */
export const appSessionTasksState = defineSlice({
  data: APP_SESSION_TASKS_INITIAL_STATE,
  actions: { updateAppTasksState: (tasks, patch: Partial<SessionTasks>) => ({ ...tasks, ...patch }) },
});

declare module '../store' {
  interface PharmacySlices {
    appSessionTasksState: typeof appSessionTasksState;
  }
}
