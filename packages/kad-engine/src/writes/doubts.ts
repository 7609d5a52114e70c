import { whenSigningOut } from '../customer/signOut';
import { getStore } from '../store/holder';
import { isStillInDoubt } from '../store/unansweredWrites';

/** A write was sent, and nobody knows yet whether it was carried out. */
interface Doubt {
  /** The ids of the records that are none of its making. Missing when they could not be read before it was sent. */
  known?: string[];
}

/** Of one write, by subject. Those of a named write outlive the launch. */
export const doubtsOf = (write?: string) => (write ? storedDoubts(`${write} `) : launchDoubts());

function storedDoubts(prefix: string) {
  const actions = () => getStore()?.getActions().unansweredWrites;
  return {
    find(subject: string): Doubt | undefined {
      const { sentAt, known } = getStore()?.getState().unansweredWrites ?? {};
      return isStillInDoubt(sentAt?.[prefix + subject]) ? { known: known?.[prefix + subject] } : undefined;
    },
    begin: (subject: string, known?: string[]) =>
      actions()?.rememberWrite({ write: prefix + subject, time: Date.now(), known }),
    end: (subject: string) => actions()?.forgetWrite(prefix + subject),
    know: (ids: string[]) => actions()?.knowRecords({ writes: prefix, ids }),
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
