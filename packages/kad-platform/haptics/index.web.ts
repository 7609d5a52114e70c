import type { Vibration } from './types';

/** Milliseconds on, off and on again. */
const patterns: Record<Vibration, number[]> = { impactMedium: [25], notificationSuccess: [15, 60, 25] };

/** Few browsers can; the others do nothing. */
export async function vibrate(vibration: Vibration) {
  navigator.vibrate?.(patterns[vibration]);
}
