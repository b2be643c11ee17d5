import { stateOf, type Behaviour } from './Behaviour';
import type { Activity, HomeAppliance, Status } from './HomeAppliance';

/**
 * A part of an appliance that runs one program at a time: usually the whole appliance, or one half of a laundry centre.
 */
export class Unit {
  readonly appliance: HomeAppliance;
  readonly behaviour: Behaviour;
  /** The prefix of its parameter names; empty for a whole appliance. */
  readonly prefix: string;
  activity?: Activity;

  constructor(appliance: HomeAppliance, behaviour: Behaviour, prefix = '') {
    this.appliance = appliance;
    this.behaviour = behaviour;
    this.prefix = prefix;
  }

  /** Under the names that its behaviour knows. */
  get status() {
    return this.withoutPrefix(this.appliance.status);
  }

  get state() {
    return stateOf(this.behaviour, this.status);
  }

  owns(name: string) {
    return name.startsWith(this.prefix);
  }

  /** Its own values win over those of the whole appliance. */
  withoutPrefix(values: Status): Status {
    const all = Object.entries(values);
    const own = all.filter(([name]) => this.owns(name)).map(([name, value]) => [name.slice(this.prefix.length), value]);
    return Object.fromEntries([...all.filter(([name]) => !this.owns(name)), ...own]);
  }

  withPrefix(values: Status): Status {
    return Object.fromEntries(Object.entries(values).map(([name, value]) => [this.prefix + name, value]));
  }
}
