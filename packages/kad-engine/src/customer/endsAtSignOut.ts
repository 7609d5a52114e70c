import { rememberCustomer } from './rememberCustomer';

/** Waits for one step of the work, which goes on only while the same sign-in lasts. */
export type Step = <Result>(running: Promise<Result>) => Promise<Result>;

/**
 * Makes a function of several steps that ends by itself after a sign-out. What stands in `finally` still runs.
 *
 *     const tellResult = endsAtSignOut(async (step, orderId: string) => {
 *       const order = await step(getOrder(orderId));
 *       ask({ title: order.result });
 *     });
 */
export function endsAtSignOut<Args extends unknown[], Result>(work: (step: Step, ...args: Args) => Promise<Result>) {
  return async (...args: Args): Promise<Result | undefined> => {
    const isSameCustomer = rememberCustomer();
    const end = new Error('The customer has signed out');
    const step: Step = async (running) => {
      const result = await running;
      if (isSameCustomer()) return result;
      throw end;
    };
    try {
      return await work(step, ...args);
    } catch (error) {
      if (error === end) return undefined;
      throw error;
    }
  };
}
