const MINUTE_MS = 60_000;
/** A timer that is set for longer goes off at once. */
const LONGEST_MS = 2 ** 31 - 1;

interface Timer {
  run: () => void;
  /** Simulated milliseconds that were left when the timer was last set. */
  left: number;
  setAt: number;
  handle?: ReturnType<typeof setTimeout>;
}

/** The time in which appliances work. It can run faster than the real one, also for what is under way. */
export class Clock {
  private readonly timers = new Set<Timer>();
  private factor = 1;

  get speed() {
    return this.factor;
  }

  set speed(factor: number) {
    for (const timer of this.timers) timer.left -= (Date.now() - timer.setAt) * this.factor;
    this.factor = factor;
    for (const timer of this.timers) this.start(timer);
  }

  /** Runs something once, after so many simulated minutes. The answer cancels it. */
  after(minutes: number, run: () => void): () => void {
    const timer: Timer = { run, left: minutes * MINUTE_MS, setAt: 0 };
    this.timers.add(timer);
    this.start(timer);
    return () => this.drop(timer);
  }

  stop() {
    for (const timer of this.timers) this.drop(timer);
  }

  private start(timer: Timer) {
    clearTimeout(timer.handle);
    timer.setAt = Date.now();
    timer.handle = setTimeout(
      () => {
        this.drop(timer);
        timer.run();
      },
      Math.min(Math.max(0, timer.left) / this.factor, LONGEST_MS),
    );
  }

  private drop(timer: Timer) {
    clearTimeout(timer.handle);
    this.timers.delete(timer);
  }
}
