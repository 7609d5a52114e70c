/** Phones return to where their screen reader was by themselves. */
export const useFocusReturn = () => {};
