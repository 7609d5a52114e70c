const JACKPOT_CYAN = '#28D7E2';
const JACKPOT_MAGENTA = '#D85ACF';
const JACKPOT_LIME = '#8FD948';

/** They celebrate an add, in the frame's glow and in the confetti. */
export const JACKPOT_COLORS = [JACKPOT_CYAN, JACKPOT_MAGENTA, JACKPOT_LIME];
