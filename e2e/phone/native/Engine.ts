type Run = (...args: unknown[]) => void;

interface EventEmitter {
  emit(name: string, event: unknown): void;
}

const ERROR_LEVEL = 3;
const FRAME_MS = 16;

/**
 * The environment of a phone's JavaScript engine: its timers, its console, and the events that are sent into the
 * bundle.
 */
export class Engine {
  /** Errors that would have crashed the app, and everything logged as an error. */
  readonly problems: string[] = [];
  readonly begun = Date.now();
  private readonly timers = new Map<number, NodeJS.Timeout>();
  private lastTimer = 0;
  private deviceEvents?: () => EventEmitter;
  private isOn = true;

  readonly now = () => Date.now() - this.begun;

  readonly globals = {
    setTimeout: (run: Run, ms = 0, ...args: unknown[]) => this.timer(setTimeout, () => run(...args), ms),
    setInterval: (run: Run, ms = 0, ...args: unknown[]) => this.timer(setInterval, () => run(...args), ms),
    requestAnimationFrame: (run: Run) => this.timer(setTimeout, () => run(this.now()), FRAME_MS),
    clearTimeout: (id: number) => this.clear(id),
    clearInterval: (id: number) => this.clear(id),
    cancelAnimationFrame: (id: number) => this.clear(id),
    nativePerformanceNow: this.now,
    nativeLoggingHook: (text: string, level: number) => level >= ERROR_LEVEL && this.problems.push(text),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => EventEmitter) => {
      if (name === 'RCTDeviceEventEmitter') this.deviceEvents = get;
    },
  };

  /** Runs code of the bundle asynchronously, in a separate task. */
  later(run: () => void) {
    this.timer(setTimeout, run, 0);
  }

  /** Emits an event of the device to the bundle. */
  emit(name: string, event: unknown) {
    this.enter(() => this.deviceEvents?.().emit(name, event));
  }

  switchOff() {
    this.isOn = false;
    this.timers.forEach((timer) => clearTimeout(timer));
  }

  /** Runs code of the bundle synchronously. */
  enter(run: () => void) {
    try {
      if (this.isOn) run();
    } catch (error) {
      this.problems.push(`Uncaught: ${String(error)}`);
    }
  }

  private timer(start: (run: () => void, ms: number) => NodeJS.Timeout, run: () => void, ms: number) {
    const id = ++this.lastTimer;
    if (this.isOn)
      this.timers.set(
        id,
        start(() => this.enter(run), ms),
      );
    return id;
  }

  private clear(id: number) {
    clearTimeout(this.timers.get(id));
    this.timers.delete(id);
  }
}
