/** A page does not decide how the screen stands. */
export const allowRotation = () => () => {};
