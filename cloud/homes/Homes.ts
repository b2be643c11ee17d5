import type { Person } from '../accounts/Person';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Families } from './Families';

/** All appliances and who has access: people see their own and those of their family. */
export class Homes {
  private readonly people = new Map<HomeAppliance, Person>();
  private readonly added = new Map<Person, number>();
  private readonly families: Families;

  constructor(families: Families) {
    this.families = families;
  }

  add(appliance: HomeAppliance, person: Person) {
    this.people.set(appliance, person);
    this.added.set(person, this.nextPosition(person) + 1);
  }

  /** The index of the next appliance. Removed ones count too, so that no MAC address is used twice. */
  nextPosition(person: Person) {
    return this.added.get(person) ?? 0;
  }

  remove(macAddress: string) {
    const appliance = this.find(macAddress);
    if (appliance) this.people.delete(appliance);
  }

  /** Everybody who sees the appliance. */
  peopleOf(appliance: HomeAppliance): Iterable<Person> {
    const owner = this.people.get(appliance);
    return owner ? this.families.around(owner) : [];
  }

  /** Who keeps what an appliance contains: whoever has added it, for the whole family. */
  keeperOf(macAddress: unknown, person: Person) {
    const appliance = this.find(macAddress, person);
    return (appliance && this.people.get(appliance)) ?? person;
  }

  all() {
    return [...this.people.keys()];
  }

  of(person: Person) {
    const family = this.families.around(person);
    return this.all().filter((appliance) => family.has(this.people.get(appliance)!));
  }

  find(macAddress: unknown, person?: Person) {
    return (person ? this.of(person) : this.all()).find((appliance) => appliance.macAddress === macAddress);
  }
}
