import { defineSlice } from 'kad-engine/slices';

export const orderUpdatesState = defineSlice({
  /** The account's old numbers, while WhatsApp order updates may still go to one of them. */
  data: { formerNumbers: [] as string[] },
  isPersisted: true,
  isPII: true,
  setters: { setFormerNumbers: 'formerNumbers' },
  actions: {
    addFormerNumber(data, number: string) {
      data.formerNumbers.push(number);
    },
  },
});

declare module '../store' {
  interface ProfileSlices {
    orderUpdatesState: typeof orderUpdatesState;
  }
}
