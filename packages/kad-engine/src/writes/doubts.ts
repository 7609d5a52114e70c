import { whenSigningOut } from '../customer/signOut';
import { getStore } from '../store/holder';
import { isStillInDoubt } from '../store/unansweredWrites';

/** A write was sent, and nobody knows yet whether it was carried out. */
interface Doubt {
  /** The ids of the records that are none of its making. Missing when they could not be read before it was sent. */
  known?: string[];
  /** Some of these, met one by one. */
  met?: string[];
}

/** Of one write, by subject. Those of a named write outlive the launch. */
export const doubtsOf = (write?: string) => (write ? storedDoubts(`${write} `) : launchDoubts());

function storedDoubts(prefix: string) {
  const actions = () => getStore()?.getActions().unansweredWrites;
  return {
    find(subject: string): Doubt | undefined {
      const { sentAt, known, met } = getStore()?.getState().unansweredWrites ?? {};
      const write = prefix + subject;
      return isStillInDoubt(sentAt?.[write]) ? { known: known?.[write], met: met?.[write] } : undefined;
    },
    begin: (subject: string, known?: string[]) =>
      actions()?.rememberWrite({ write: prefix + subject, time: Date.now(), known }),
    end: (subject: string) => actions()?.forgetWrite(prefix + subject),
    know: (ids: string[], isWholeList?: boolean) => actions()?.knowRecords({ writes: prefix, ids, isWholeList }),
  };
}

function launchDoubts(): ReturnType<typeof storedDoubts> {
  const subjects = new Map<string, Doubt>();
  whenSigningOut(() => subjects.clear());
  return {
    find: (subject) => subjects.get(subject),
    begin: (subject) => void subjects.set(subject, {}),
    end: (subject) => void subjects.delete(subject),
    know() {},
  };
}
