import type { Appliance } from '@/appliances/model/Appliance';
import type { AdapterState } from '@/platform/ble/types';
import type { Person } from '../accounts/Person';
import type { Clock } from '../appliances/Clock';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Dialect } from '../dialect/Dialect';
import type { Homes } from '../homes/Homes';
import { appliancePeripheral } from './appliancePeripheral';
import { NearbyAppliance, type Plate } from './NearbyAppliance';
import type { Peripheral } from './Peripheral';
import { Phones } from './Phones';
import { usualRouters } from './routers';

export const USUAL_FIRMWARE = '1.0.0';

/** The state of the phone's switches and permissions. */
export interface Switches {
  bluetooth: AdapterState;
  wifi: boolean;
  location: 'on' | 'off' | 'refused';
}

interface Claim {
  person: Person;
  /** Where the phone was. */
  coords?: Appliance['coords'];
}

type MoveIn = (appliance: NearbyAppliance, claim: Claim) => void;

/** What is in range of the phone: Wi-Fi networks, Bluetooth devices, and appliances that can be set up. */
export class Nearby {
  readonly routers = [...usualRouters];
  readonly appliances: NearbyAppliance[] = [];
  readonly peripherals = new Set<Peripheral>();
  readonly switches: Switches = { bluetooth: 'PoweredOn', wifi: true, location: 'on' };
  readonly phones = new Phones(this);
  private readonly claims = new Map<NearbyAppliance, Claim>();
  private readonly clock: Clock;
  private readonly homes: Homes;
  private readonly dialect: Dialect;
  private readonly moveIn: MoveIn;

  constructor(clock: Clock, homes: Homes, dialect: Dialect, moveIn: MoveIn) {
    this.clock = clock;
    this.homes = homes;
    this.dialect = dialect;
    this.moveIn = moveIn;
  }

  add(plate: Plate) {
    const { clock, homes, routers, dialect } = this;
    const arrived = (appliance: NearbyAppliance) => this.settle(appliance);
    const appliance = new NearbyAppliance(plate, { clock, homes, routers, dialect, arrived });
    // Each one has a weaker signal than the one before.
    this.peripherals.add(appliancePeripheral(appliance, -52 - 6 * (this.appliances.length % 7)));
    this.appliances.push(appliance);
    return appliance;
  }

  /** By its serial number or its MAC address. */
  find(name: unknown) {
    const wanted = String(name).toLowerCase();
    return this.appliances.find(
      ({ serialNumber, macAddress }) => wanted === serialNumber.toLowerCase() || wanted === macAddress,
    );
  }

  /** The person has registered the appliance. It's added to their home when it's online too. */
  claim(name: unknown, claim: Claim) {
    const appliance = this.find(name);
    if (!appliance) return;
    this.claims.set(appliance, claim);
    this.settle(appliance);
  }

  /** The person has cancelled the setup. */
  unclaim(name: unknown) {
    const appliance = this.find(name);
    if (appliance) this.claims.delete(appliance);
  }

  /** Puts an appliance of a home into pairing mode. It's offline until it gets a network again. */
  wake(known: HomeAppliance) {
    const { model, macAddress, record } = known;
    const serialNumber = record.serialNumber ?? macAddress;
    const appliance = this.find(macAddress) ?? this.add({ model, macAddress, serialNumber, fwVersion: USUAL_FIRMWARE });
    appliance.isUsed = true;
    appliance.beginPairing();
    known.connect(false);
    return appliance;
  }

  flip(switches: Partial<Switches>) {
    Object.assign(this.switches, switches);
    for (const { ble } of this.phones.all) ble.stateChanged(this.switches.bluetooth);
  }

  private settle(appliance: NearbyAppliance) {
    const known = this.homes.find(appliance.macAddress);
    const claim = this.claims.get(appliance);
    if (!appliance.isOnline) return;
    if (known) known.connect(true);
    else if (claim) this.moveIn(appliance, claim);
    else return;
    this.claims.delete(appliance);
    appliance.isAwake = false;
  }
}
