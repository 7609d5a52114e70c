import { type Action, action } from 'easy-peasy';

export interface UnansweredWritesModel {
  /** By the write and its subject. It holds no arguments, since it outlives the launch. */
  sentAt: Record<string, number>;
  /** Under the same names: the ids of the records that are none of the write's making. */
  known: Record<string, string[]>;
  /** Likewise, but met one by one: what else was there is not known. */
  met: Record<string, string[]>;
  rememberWrite: Action<UnansweredWritesModel, { write: string; time: number; known?: string[] }>;
  knowRecords: Action<UnansweredWritesModel, { writes: string; ids: string[]; isWholeList?: boolean }>;
  forgetWrite: Action<UnansweredWritesModel, string>;
  forgetWrites: Action<UnansweredWritesModel>;
}

const DAY_MS = 24 * 60 * 60 * 1000;

/** After a day, the same press means something new. */
export const isStillInDoubt = (time?: number) => time !== undefined && Math.abs(Date.now() - time) < DAY_MS;

function forget({ sentAt, known, met }: Pick<UnansweredWritesModel, 'sentAt' | 'known' | 'met'>, write: string) {
  delete sentAt[write];
  delete known[write];
  delete met[write];
}

/** Calls of which nobody knows whether they were carried out. */
export const unansweredWrites: UnansweredWritesModel = {
  sentAt: {},
  known: {},
  met: {},
  rememberWrite: action((state, { write, time, known }) => {
    for (const [each, sentAt] of Object.entries(state.sentAt)) if (!isStillInDoubt(sentAt)) forget(state, each);
    state.sentAt[write] = time;
    if (known) state.known[write] = known;
  }),
  knowRecords: action((state, { writes, ids, isWholeList }) => {
    const records = isWholeList ? state.known : state.met;
    for (const write of Object.keys(state.sentAt).filter((each) => each.startsWith(writes))) {
      records[write] = [...new Set([...(records[write] ?? []), ...ids])];
    }
  }),
  forgetWrite: action((state, write) => forget(state, write)),
  forgetWrites: action((state) => {
    state.sentAt = {};
    state.known = {};
    state.met = {};
  }),
};
