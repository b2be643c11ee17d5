import { Subject } from 'rxjs';

/**
 * The base of the process-wide services. Each lives from its first `getInstance()`; `destroyInstance()` ends it,
 * and the next use starts afresh.
 */
export abstract class Service {
  private static readonly instances = new Map<unknown, Service>();
  /** Set by services that go on when a person signs out. */
  static readonly outlivesSession: boolean = false;
  /** Emits once when the service ends; what the service started ends with it. */
  protected readonly destroyed$ = new Subject<void>();

  constructor() {
    if (Service.instances.has(this.constructor)) throw new Error('Cannot instantiate singleton multiple times!');
    Service.instances.set(this.constructor, this);
  }

  static getInstance<T extends Service>(this: new () => T): T {
    return (Service.instances.get(this) as T | undefined) ?? new this();
  }

  static destroyInstance() {
    const instance = Service.instances.get(this);
    Service.instances.delete(this);
    instance?.onDestroy();
    instance?.destroyed$.next();
    instance?.destroyed$.complete();
  }

  /** Ends what belongs to a session: connections, timers and simulations with what they know. */
  static destroyServices() {
    for (const service of [...Service.instances.keys()] as (typeof Service)[]) {
      if (!service.outlivesSession) service.destroyInstance();
    }
  }

  /** Closes what the service holds. */
  protected onDestroy() {}
}
