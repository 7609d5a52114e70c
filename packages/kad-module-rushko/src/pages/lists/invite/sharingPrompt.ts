import { captureException, Storage } from 'kad-engine';

const KEY = 'ListsAreEvenBetterWithFriendsCounter';
const MOST_ANSWERS = 3;

const countAnswers = async () => Number(await Storage.get(KEY).catch(captureException)) || 0;

/** The screen that recommends sharing follows each new list, until the customer has answered it a few times. */
export const isSharingPromptDue = async () => (await countAnswers()) < MOST_ANSWERS;

export async function countSharingPromptAnswer() {
  await Storage.set(KEY, String((await countAnswers()) + 1)).catch(captureException);
}
