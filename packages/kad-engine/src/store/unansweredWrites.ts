import { type Action, action } from 'easy-peasy';

export interface UnansweredWritesModel {
  /** By the write and its subject. It holds no arguments, since it outlives the launch. */
  sentAt: Record<string, number>;
  rememberWrite: Action<UnansweredWritesModel, { write: string; time: number }>;
  forgetWrite: Action<UnansweredWritesModel, string>;
  forgetWrites: Action<UnansweredWritesModel>;
}

const DAY_MS = 24 * 60 * 60 * 1000;

/** After a day, the same press means something new. */
export const isStillInDoubt = (time?: number) => time !== undefined && Math.abs(Date.now() - time) < DAY_MS;

/** Calls of which nobody knows whether they were carried out. */
export const unansweredWrites: UnansweredWritesModel = {
  sentAt: {},
  rememberWrite: action((state, { write, time }) => {
    const recent = Object.entries(state.sentAt).filter(([, sentAt]) => isStillInDoubt(sentAt));
    state.sentAt = { [write]: time, ...Object.fromEntries(recent) };
  }),
  forgetWrite: action((state, write) => {
    delete state.sentAt[write];
  }),
  forgetWrites: action((state) => {
    state.sentAt = {};
  }),
};
