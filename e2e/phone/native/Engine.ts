type Run = (...args: unknown[]) => void;

interface EventEmitter {
  emit(name: string, event: unknown): void;
}

interface AppRegistry {
  startHeadlessTask(id: number, name: string, data: object): void;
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
  /** The app's timers that have run out in the background. */
  private readonly held = new Map<number, () => void>();
  private readonly callable = new Map<string, () => unknown>();
  private lastTimer = 0;
  /** What the bundle does with an error that nobody has caught. If it reports it as fatal, a phone closes the app. */
  answerError: (error: unknown) => void = (error) => this.problems.push(`Uncaught: ${String(error)}`);
  isOn = true;
  isInBackground = false;
  /** Whether a service lets timers go on in the background. */
  isKeptAwake = false;

  readonly now = () => Date.now() - this.begun;

  readonly globals = {
    setTimeout: (run: Run, ms = 0, ...args: unknown[]) => this.ownTimer(setTimeout, () => run(...args), ms),
    setInterval: (run: Run, ms = 0, ...args: unknown[]) => this.ownTimer(setInterval, () => run(...args), ms),
    requestAnimationFrame: (run: Run) => this.ownTimer(setTimeout, () => run(this.now()), FRAME_MS),
    clearTimeout: (id: number) => this.clear(id),
    clearInterval: (id: number) => this.clear(id),
    cancelAnimationFrame: (id: number) => this.clear(id),
    nativePerformanceNow: this.now,
    nativeLoggingHook: (text: string, level: number) => level >= ERROR_LEVEL && this.problems.push(text),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => unknown) => this.callable.set(name, get),
  };

  /** Runs code of the bundle asynchronously, in a separate task. */
  later(run: () => void) {
    this.timer(setTimeout, run, 0);
  }

  /** Emits an event of the device to the bundle. */
  emit(name: string, event: unknown) {
    this.enter(() => this.moduleOf<EventEmitter>('RCTDeviceEventEmitter')?.emit(name, event));
  }

  /** The person leaves the app, or returns to it. */
  setInBackground(isInBackground: boolean) {
    this.isInBackground = isInBackground;
    this.emit('appStateDidChange', { app_state: isInBackground ? 'background' : 'active' });
    if (isInBackground) return;
    const due = [...this.held.values()];
    this.held.clear();
    due.forEach((run) => this.enter(run));
  }

  startTask(name: string) {
    this.enter(() => this.moduleOf<AppRegistry>('AppRegistry')?.startHeadlessTask(1, name, {}));
  }

  /** A module of the bundle that the phone may call. */
  private moduleOf<Module>(name: string) {
    return this.callable.get(name)?.() as Module | undefined;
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
      this.answerError(error);
    }
  }

  /** A timer of the app's script. Phones run none in the background. */
  private ownTimer(start: (run: () => void, ms: number) => NodeJS.Timeout, run: () => void, ms: number) {
    const id = this.timer(
      start,
      () => {
        if (this.isInBackground && !this.isKeptAwake) this.held.set(id, run);
        else run();
      },
      ms,
    );
    return id;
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
    this.held.delete(id);
    clearTimeout(this.timers.get(id));
    this.timers.delete(id);
  }
}
