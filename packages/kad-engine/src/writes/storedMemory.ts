import { getStore } from '../store/holder';
import { isStillInDoubt } from '../store/unansweredWrites';

/** What outlives a launch of a write's sendings: that there was one, and when. */
export function storedMemory(write?: string) {
  if (!write) return undefined;
  const keyOf = (subject: string) => `${write} ${subject}`;
  const actions = () => getStore()?.getActions().unansweredWrites;
  return {
    sentAt(subject: string) {
      const time = getStore()?.getState().unansweredWrites.sentAt[keyOf(subject)];
      return isStillInDoubt(time) ? time : undefined;
    },
    remember: (subject: string, time: number) => actions()?.rememberWrite({ write: keyOf(subject), time }),
    forget: (subject: string) => actions()?.forgetWrite(keyOf(subject)),
  };
}
