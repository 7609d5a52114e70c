const WINDOW_MS = 1000;

/** Keeps loads of the same data a second apart. What it turns away is not lost: it runs once when the second is over. */
export class LoadWindow {
  private timer: ReturnType<typeof setTimeout> | undefined;
  private readonly waiting = new Map<string, () => void>();

  get isRunning() {
    return this.timer !== undefined;
  }

  start() {
    this.pause();
    this.timer = setTimeout(() => {
      const loads = [...this.waiting.values()];
      this.reset();
      for (const load of loads) load();
    }, WINDOW_MS);
  }

  /** Of several loads with one key, the last runs. */
  runAtEnd(key: string, load: () => void) {
    this.waiting.set(key, load);
  }

  reset() {
    this.pause();
    this.waiting.clear();
  }

  private pause() {
    clearTimeout(this.timer);
    this.timer = undefined;
  }
}
