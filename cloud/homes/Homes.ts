import type { Person } from '../accounts/Person';
import type { HomeAppliance } from '../appliances/HomeAppliance';

/** All appliances, and who sees which. */
export class Homes {
  private readonly people = new Map<HomeAppliance, Person>();

  add(appliance: HomeAppliance, person: Person) {
    this.people.set(appliance, person);
  }

  personOf(appliance: HomeAppliance) {
    return this.people.get(appliance);
  }

  all() {
    return [...this.people.keys()];
  }

  of(person: Person) {
    return this.all().filter((appliance) => this.people.get(appliance) === person);
  }

  find(macAddress: unknown, person?: Person) {
    return (person ? this.of(person) : this.all()).find((appliance) => appliance.macAddress === macAddress);
  }
}
