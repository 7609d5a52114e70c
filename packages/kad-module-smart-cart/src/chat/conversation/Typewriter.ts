const TICK_MS = 16;
/** Two whole characters: never half of an emoji's surrogate pair. */
const STEP = /^.{1,2}/su;

interface Listeners {
  onTextChange(visibleText: string): void;
  onTypingChange(isTyping: boolean): void;
}

/** Reveals a text at a steady pace, however irregularly it arrives. */
export class Typewriter {
  private target = '';
  private shown = 0;
  private timer?: ReturnType<typeof setTimeout>;
  private waiters: (() => void)[] = [];

  constructor(private readonly listeners: Listeners) {}

  /** Takes the whole text so far. One that does not continue the former is typed anew. */
  queueText(text: string) {
    const target = reconcileIncomingStreamText(this.target, text);
    if (target === this.target) return;
    if (!target.startsWith(this.target)) {
      this.shown = 0;
      this.listeners.onTextChange('');
    }
    this.target = target;
    if (this.timer) return;
    this.timer = setTimeout(this.tick, TICK_MS);
    this.listeners.onTypingChange(true);
  }

  /** Also ends when the typewriter is reset. */
  waitForDrain() {
    return new Promise<void>((resolve) => (this.timer ? this.waiters.push(resolve) : resolve()));
  }

  /** What was shown stays where it is. */
  reset() {
    this.target = '';
    this.shown = 0;
    this.stop();
  }

  private readonly tick = () => {
    const step = STEP.exec(this.target.slice(this.shown))?.[0];
    if (!step) return this.stop();
    this.shown += step.length;
    this.timer = setTimeout(this.tick, TICK_MS);
    this.listeners.onTextChange(this.target.slice(0, this.shown));
  };

  private stop() {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.listeners.onTypingChange(false);
    for (const resolve of this.waiters.splice(0)) resolve();
  }
}

const normalizeLineBreaks = (text: string) => text.replaceAll('\r\n', '\n');

/** The text to show next. The incoming one may continue the current one, repeat its end, overlap it or replace it. */
export function reconcileIncomingStreamText(currentText: string, incomingText: string): string {
  const [current, incoming] = [normalizeLineBreaks(currentText), normalizeLineBreaks(incomingText)];
  if (incoming === '[DONE]' || current.endsWith(incoming)) return current;
  for (let overlap = Math.min(current.length, incoming.length); overlap > 0; overlap--) {
    if (current.endsWith(incoming.slice(0, overlap))) return current + incoming.slice(overlap);
  }
  return incoming;
}
