import { Subject } from 'rxjs';

/**
 * The base class of the singletons. The first `getInstance()` creates the instance; after `destroyInstance()` the next
 * call creates a new one.
 */
export abstract class Service {
  private static readonly instances = new Map<unknown, Service>();
  /** True for services that aren't destroyed at sign-out. */
  static readonly outlivesSession: boolean = false;
  /** Emits once when the service is destroyed, to unsubscribe from whatever it has subscribed to. */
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

  /** Destroys the services of a session, with their connections, timers, simulations and data. */
  static destroyServices() {
    for (const service of [...Service.instances.keys()] as (typeof Service)[]) {
      if (!service.outlivesSession) service.destroyInstance();
    }
  }

  /** Override it to release what the service holds, such as connections and timers. */
  protected onDestroy() {}
}
