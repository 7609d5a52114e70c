import { type Action, action } from 'easy-peasy';

export interface UnansweredWritesModel {
  /** By the write and its subject. It holds no arguments, since it outlives the launch. */
  sentAt: Record<string, number>;
  /** Under the same names: the ids of the records that are none of the write's making. */
  known: Record<string, string[]>;
  rememberWrite: Action<UnansweredWritesModel, { write: string; time: number; known?: string[] }>;
  knowRecords: Action<UnansweredWritesModel, { writes: string; ids: string[] }>;
  forgetWrite: Action<UnansweredWritesModel, string>;
  forgetWrites: Action<UnansweredWritesModel>;
}

const DAY_MS = 24 * 60 * 60 * 1000;

/** After a day, the same press means something new. */
export const isStillInDoubt = (time?: number) => time !== undefined && Math.abs(Date.now() - time) < DAY_MS;

function forget({ sentAt, known }: Pick<UnansweredWritesModel, 'sentAt' | 'known'>, write: string) {
  delete sentAt[write];
  delete known[write];
}

/** Calls of which nobody knows whether they were carried out. */
export const unansweredWrites: UnansweredWritesModel = {
  sentAt: {},
  known: {},
  rememberWrite: action((state, { write, time, known }) => {
    for (const [each, sentAt] of Object.entries(state.sentAt)) if (!isStillInDoubt(sentAt)) forget(state, each);
    state.sentAt[write] = time;
    if (known) state.known[write] = known;
  }),
  knowRecords: action((state, { writes, ids }) => {
    for (const write of Object.keys(state.sentAt).filter((each) => each.startsWith(writes))) {
      state.known[write] = [...new Set([...(state.known[write] ?? []), ...ids])];
    }
  }),
  forgetWrite: action((state, write) => forget(state, write)),
  forgetWrites: action((state) => {
    state.sentAt = {};
    state.known = {};
  }),
};
