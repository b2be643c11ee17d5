import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import type { Activity, HomeAppliance, StatusChange } from './HomeAppliance';

/** A message that a phone has sent directly to an appliance over MQTT. */
export interface DirectMessage {
  /** The last part of its topic. */
  channel: string;
  message: Record<string, unknown>;
  /** The cloud's URL from that phone's point of view. */
  cloudUrl: string;
}

/** Handlers for events of appliances. `homes.peopleOf(appliance)` returns the people who have access to it. */
export interface Listener {
  statusChanged(appliance: HomeAppliance, changes: StatusChange[]): void;
  connectionChanged(appliance: HomeAppliance): void;
  commandExecuted(appliance: HomeAppliance, command: CommandHistory): void;
  toldDirectly(appliance: HomeAppliance, said: DirectMessage): void;
  cycleStarted(appliance: HomeAppliance, activity: Activity): void;
  /** Also called while the appliance is disconnected. */
  cycleEnded(appliance: HomeAppliance, activity: Activity, how: 'completed' | 'stopped'): void;
}

/** Calls all listeners. An error in one doesn't affect the others. */
export class Listeners {
  private readonly all: Partial<Listener>[] = [];

  add(listener: Partial<Listener>) {
    this.all.push(listener);
  }

  tell<Name extends keyof Listener>(name: Name, ...news: Parameters<Listener[Name]>) {
    for (const listener of this.all) {
      try {
        const hear = listener[name];
        if (hear) Reflect.apply(hear, listener, news);
      } catch (error) {
        console.error(`[cloud] a listener failed at ${name}`, error);
      }
    }
  }
}
