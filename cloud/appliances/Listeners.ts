import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import type { Activity, HomeAppliance, StatusChange } from './HomeAppliance';

/** What a phone has said to an appliance straight over the broker. */
export interface DirectMessage {
  /** The last part of its topic. */
  channel: string;
  message: Record<string, unknown>;
  /** The address under which that phone knows the cloud. */
  cloudUrl: string;
}

/** Who is told what an appliance does. `homes.peopleOf(appliance)` tells whom it concerns. */
export interface Listener {
  statusChanged(appliance: HomeAppliance, changes: StatusChange[]): void;
  connectionChanged(appliance: HomeAppliance): void;
  commandExecuted(appliance: HomeAppliance, command: CommandHistory): void;
  toldDirectly(appliance: HomeAppliance, said: DirectMessage): void;
  cycleStarted(appliance: HomeAppliance, activity: Activity): void;
  /** Also while the appliance is disconnected. */
  cycleEnded(appliance: HomeAppliance, activity: Activity, how: 'completed' | 'stopped'): void;
}

/** Everybody who listens to the appliances. One that fails keeps nothing from the others. */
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
