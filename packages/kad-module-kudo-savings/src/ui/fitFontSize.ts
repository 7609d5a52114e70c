/** The average character of an amount in the extra bold face, as a share of the font size. */
const CHARACTER_WIDTH = 0.57;

/** The largest size, up to the given one, at which an amount fits its room. Browsers lack `adjustsFontSizeToFit`. */
export const fitFontSize = (amount: string, size: number, room: number) =>
  Math.min(size, Math.floor(room / (amount.length * CHARACTER_WIDTH)));
