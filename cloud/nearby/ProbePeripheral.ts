/*
 * Simulates a cooking probe that advertises its condition and sends a subscribed phone a reading
 * every second. `listened` keeps the link and starts the timer; each tick goes through `change`,
 * the same way as changes from outside, and ends in `tell`. That either notifies the phone or
 * drops the link once the probe is silent or its battery is empty. The timer stops itself at the
 * first tick that finds no link.
 */
import type { ProbeReading } from '@/screens/appliance-dashboard/dashboards/ovens/probe/model/Probe';
import {
  PROBE_SERVICE,
  READING_CHARACTERISTIC,
  writeAdvertisement,
  writeReading,
} from '@/screens/appliance-dashboard/dashboards/ovens/probe/model/probeProtocol';
import type { Link, Peripheral } from './Peripheral';

/** The temperature in °C of food from the refrigerator. */
const COLD = 8;
/** The highest temperature in °C, since food contains water. */
const HOTTEST = 98;
/**
 * A tick takes 1/120 of a percent, so the initial 86 % lasts 10,320 seconds of subscription.
 */
const SECONDS_PER_PERCENT = 120;

export interface ProbeCondition extends Required<Pick<ProbeReading, 'temperature' | 'batteryLevel' | 'rssi'>> {
  /** Degrees per second, while a phone is subscribed. */
  warming: number;
  fault: ProbeReading['fault'] | null;
  /** Doesn't advertise, because it's in its charger or out of range. */
  isSilent: boolean;
}

/** A cooking probe in food that gets warmer while a phone is subscribed. */
export class ProbePeripheral implements Peripheral {
  readonly id: string;
  readonly address: string;
  readonly services = [{ uuid: PROBE_SERVICE, characteristicUuids: [READING_CHARACTERISTIC] }];
  readonly condition: ProbeCondition = {
    temperature: COLD,
    warming: 0.25,
    batteryLevel: 86,
    rssi: -58,
    fault: null,
    isSilent: false,
  };
  private readonly isLinked: (id: string) => boolean;
  private link?: Link;
  private ticking?: ReturnType<typeof setInterval>;

  constructor(address: string, isLinked: (id: string) => boolean) {
    this.address = address;
    this.id = address.replaceAll('-', ':').toUpperCase();
    this.isLinked = isLinked;
  }

  get acceptsLinks() {
    return !this.condition.isSilent && this.condition.batteryLevel > 0;
  }

  advertisement() {
    if (!this.acceptsLinks) return undefined;
    // The last four hex digits tell probes apart: an id that ends in "EE:FF" gives "SP-EEFF".
    const name = `SP-${this.id.replaceAll(':', '').slice(-4)}`;
    const manufacturerData = Buffer.from(writeAdvertisement(this.address, this.reading())).toString('base64');
    return { name, localName: name, rssi: this.condition.rssi, manufacturerData, isConnectable: true };
  }

  read() {
    return Buffer.from(writeReading(this.reading()));
  }

  write(): never {
    throw new Error('The characteristic cannot be written');
  }

  listened(_: string, link: Link) {
    this.link = link;
    // Without this, a second subscription would leave two timers running, and the food would warm
    // twice as fast. `unref` keeps the timer from holding the process open.
    clearInterval(this.ticking);
    this.ticking = setInterval(() => this.tick(), 1000).unref();
    this.tell();
  }

  change(changed: Partial<ProbeCondition>) {
    Object.assign(this.condition, changed);
    this.tell();
  }

  private reading(): ProbeReading {
    // The condition marks the absence of a fault with null, a reading with undefined.
    return { ...this.condition, fault: this.condition.fault ?? undefined };
  }

  private tick() {
    const { temperature, warming, batteryLevel } = this.condition;
    if (!this.isLinked(this.id)) {
      clearInterval(this.ticking);
      // The next subscription starts with cold food again.
      if (temperature >= HOTTEST) this.condition.temperature = COLD;
      return;
    }
    // The limit is tested before the step is added: from 8 at 0.25 per second, 98 is reached after
    // 360 ticks, while 97.9 would still become 98.15 and stay there.
    this.change({
      temperature: temperature >= HOTTEST ? temperature : temperature + warming,
      batteryLevel: Math.max(0, batteryLevel - 1 / SECONDS_PER_PERCENT),
    });
  }

  private tell() {
    if (this.acceptsLinks) this.link?.notify(READING_CHARACTERISTIC, this.read());
    else this.link?.drop();
  }
}
