import { until } from '../drivers/until';

/** Repeats assertions until they hold: for what the app does in the background, such as saving the basket. */
export async function eventually(check: () => unknown) {
  let failure: unknown;
  await until(
    () => `this to hold: ${failure instanceof Object && 'message' in failure ? failure.message : failure}`,
    async () => {
      try {
        await check();
        return true;
      } catch (error) {
        failure = error;
        return false;
      }
    },
  );
}
