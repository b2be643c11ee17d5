import { MINUTE_MS } from '@/app/core/durations';
import { isOnce } from '@/scheduling/model/frequency';
import type { Command } from '../appliances/Simulation';
import type { Cloud } from '../Cloud';
import { endsAt, minuteOf, startsAt, type Plan } from './Plan';

/** The current time is checked four times a minute. */
const LOOK_MINUTES = 0.25;
/** Schedules that were missed by more than this, for example while the computer slept, are skipped. */
const CATCH_UP_MINUTES = 5;

const STOP: Command = { commandName: 'stopProgram', parameters: { onOffStatus: '0' } };

/** Runs schedules when they are due. It uses the real time plus whatever tests have skipped. */
export class Agenda {
  private readonly cloud: Cloud;
  private readonly plans: () => Plan[];
  private skippedMs = 0;
  private lastMinute = minuteOf(Date.now());

  constructor(cloud: Cloud, plans: () => Plan[]) {
    this.cloud = cloud;
    this.plans = plans;
    this.watch();
  }

  get now() {
    return Date.now() + this.skippedMs;
  }

  /** Skips time, and resolves when all schedules in between have run in order. */
  async skip(minutes: number) {
    this.skippedMs += minutes * MINUTE_MS;
    await this.catchUp(minutes + CATCH_UP_MINUTES);
  }

  private watch() {
    this.cloud.clock.after(LOOK_MINUTES, () => {
      void this.catchUp(CATCH_UP_MINUTES);
      this.watch();
    });
  }

  private async catchUp(atMost: number) {
    const last = minuteOf(this.now);
    const first = Math.max(this.lastMinute + 1, last - atMost);
    if (first > last) return;
    this.lastMinute = last;
    const open = new Set(this.plans());
    const finish = (plan: Plan) => isOnce(plan.frequency) && open.delete(plan) && plan.finish();
    for (let minute = first; minute <= last; minute++) {
      // Ends come first, since a run may start in the minute in which another ends.
      for (const plan of [...open].filter((times) => endsAt(times, minute))) {
        finish(plan);
        await this.send(plan, minute, () => STOP);
      }
      for (const plan of [...open].filter((times) => startsAt(times, minute))) {
        if (!plan.end) finish(plan);
        await this.send(plan, minute, plan.commandFor, plan.missed);
      }
    }
  }

  /** An appliance that is offline, or refuses the command, has missed its start. */
  private send(plan: Plan, minute: number, commandFor: Plan['commandFor'], missed?: Plan['missed']) {
    const { commands } = this.cloud;
    return Promise.allSettled(
      plan
        .appliancesAt(minute)
        .map((appliance) => commands.send(appliance, commandFor(appliance)).catch(() => missed?.(appliance))),
    );
  }
}
