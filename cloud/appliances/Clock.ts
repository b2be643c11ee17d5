import { MINUTE_MS } from '@/app/core/durations';

/** The maximum delay of a timer: a longer one would fire immediately. */
const LONGEST_MS = 2 ** 31 - 1;

interface Timer {
  run: () => void;
  /** Simulated milliseconds that were left when the timer was last set. */
  left: number;
  setAt: number;
  handle?: ReturnType<typeof setTimeout>;
}

/** The simulated time of the appliances. It can run faster than real time, which also applies to running timers. */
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

  /** Calls a function after a number of simulated minutes. Returns the function to cancel it. */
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
