/** From back to front. The hold furthest in front gets the press; among equals, the newest. */
const LEVELS = ['screen', 'sheet', 'loader', 'dialog'] as const;

export type BackLevel = (typeof LEVELS)[number];

const holds = new Set<{ level: BackLevel; onBack: () => void }>();

export function addHold(level: BackLevel, onBack: () => void) {
  const hold = { level, onBack };
  holds.add(hold);
  return () => void holds.delete(hold);
}

const findFront = () => [...holds].sort((a, b) => LEVELS.indexOf(a.level) - LEVELS.indexOf(b.level)).at(-1);

export const isScreenCovered = () => (findFront()?.level ?? 'screen') !== 'screen';

/** Hands one press of "back" to what is in front. False when nothing holds it. */
export function pressBack(): boolean {
  const front = findFront();
  front?.onBack();
  return front !== undefined;
}
