/**
 * For a value of the store that several calls bring, and that the customer changes meanwhile. An answer is dropped when
 * one that was asked for later, or a change, has been stored before it.
 *
 *     const expectPlan = keepNewest((plan: Plan) => actions.setPlan(plan));
 *     const keepPlan = expectPlan();
 *     keepPlan(await getPlan());
 */
export function keepNewest<Value>(store: (value: Value) => void) {
  let lastAsked = 0;
  let newestStored = 0;
  return () => {
    lastAsked += 1;
    const asked = lastAsked;
    return (value: Value) => {
      if (asked < newestStored) return;
      newestStored = asked;
      store(value);
    };
  };
}
