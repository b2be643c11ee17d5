/*
 * Simulates one phone's Bluetooth on top of the peripherals and switches in Nearby. Scanning and
 * connecting need the adapter to be on; the calls for discovering, reading, writing and
 * subscribing need a link made by connect. Results return as promises, while sightings,
 * notifications, disconnections and adapter states go out through tell. Values cross to the
 * phone's side as base64 and reach peripherals as buffers.
 */
import type { AdapterState, BleCalls, BleEvents, CharacteristicAddress } from '@/platform/ble/types';
import type { Nearby } from './Nearby';
import type { Link, Peripheral } from './Peripheral';

const ADVERTISING_MS = 400;
const MTU = 185;

export type Tell = <Event extends keyof BleEvents>(event: Event, detail: BleEvents[Event]) => void;

/** The Bluetooth of one phone. */
export class PhoneBluetooth implements BleCalls {
  /**
   * Keyed by device id. An entry exists exactly as long as the connection, and drop is what
   * removes it.
   */
  private readonly links = new Map<string, Link & { peripheral: Peripheral; listensTo: Set<string> }>();
  private scanning?: ReturnType<typeof setInterval>;
  private readonly nearby: Nearby;
  private readonly tell: Tell;

  constructor(nearby: Nearby, tell: Tell) {
    this.nearby = nearby;
    this.tell = tell;
  }

  get summary() {
    return { isScanning: this.scanning !== undefined, links: [...this.links.keys()] };
  }

  stateChanged(state: AdapterState) {
    // Links are dropped first, so the phone hears of each disconnection before the new adapter
    // state.
    if (state !== 'PoweredOn') this.rest();
    this.tell('state', state);
  }

  rest() {
    void this.stopScan();
    // Each drop deletes its own entry during the loop, which a Map allows.
    for (const link of this.links.values()) link.drop();
  }

  async state() {
    return this.nearby.switches.bluetooth;
  }

  async requestAccess() {}

  async enable() {
    if (this.nearby.switches.bluetooth !== 'PoweredOff') throw new Error('Bluetooth cannot be switched on');
    // The switches belong to Nearby, so this turns Bluetooth on for all its phones and tells each
    // of them.
    this.nearby.flip({ bluetooth: 'PoweredOn' });
  }

  async startScan() {
    this.mustBeOn();
    // A second call keeps the running timer. The first sightings come after 400 ms, not at once.
    this.scanning ??= setInterval(() => {
      for (const peripheral of this.nearby.peripherals) {
        // Most devices don't advertise while they're connected.
        const advertisement = this.links.has(peripheral.id) ? undefined : peripheral.advertisement();
        if (advertisement) this.tell('sighting', { id: peripheral.id, ...advertisement });
      }
    }, ADVERTISING_MS);
  }

  async stopScan() {
    clearInterval(this.scanning);
    // Without this reset, startScan would take the cleared timer for a running one and never scan
    // again.
    this.scanning = undefined;
  }

  async connect(deviceId: string) {
    this.mustBeOn();
    // Connecting again keeps the existing link with its subscriptions.
    if (this.links.has(deviceId)) return { mtu: MTU };
    const peripheral = [...this.nearby.peripherals].find(({ id }) => id === deviceId);
    // An unknown id and a peripheral that refuses links fail with the same error.
    if (!peripheral?.acceptsLinks) throw new Error('Connection error');
    const listensTo = new Set<string>();
    this.links.set(deviceId, {
      peripheral,
      listensTo,
      mtu: MTU,
      // Peripherals name only the characteristic, so its service is looked up here. A value that
      // nobody listens to is dropped silently.
      notify: (characteristicUuid, value) => {
        const service = peripheral.services.find(({ characteristicUuids }) =>
          characteristicUuids.includes(characteristicUuid),
        );
        if (!service || !listensTo.has(characteristicUuid)) return;
        this.tell('notification', {
          deviceId,
          serviceUuid: service.uuid,
          characteristicUuid,
          value: value.toString('base64'),
        });
      },
      drop: () => {
        // A peripheral may still hold this link, and with no subscriptions left its later values
        // go nowhere. Since delete returns true only if there was an entry, dropping twice in a
        // row reports one disconnection.
        listensTo.clear();
        if (this.links.delete(deviceId)) this.tell('disconnected', { deviceId });
      },
    });
    return { mtu: MTU };
  }

  async disconnect(deviceId: string) {
    this.links.get(deviceId)?.drop();
  }

  async discover(deviceId: string) {
    return this.linkTo(deviceId).peripheral.services;
  }

  async read({ deviceId, characteristicUuid }: CharacteristicAddress) {
    return this.linkTo(deviceId).peripheral.read(characteristicUuid).toString('base64');
  }

  async write({ deviceId, characteristicUuid }: CharacteristicAddress, value: string) {
    const link = this.linkTo(deviceId);
    // The link is passed along so that the peripheral can answer with a notification or drop the
    // connection.
    link.peripheral.write(characteristicUuid, Buffer.from(value, 'base64'), link);
  }

  async setNotifying({ deviceId, characteristicUuid }: CharacteristicAddress, isOn: boolean) {
    const link = this.linkTo(deviceId);
    if (!isOn) return void link.listensTo.delete(characteristicUuid);
    // Has to come before listened, or a value that the peripheral sends right away would be
    // discarded.
    link.listensTo.add(characteristicUuid);
    link.peripheral.listened?.(characteristicUuid, link);
  }

  private mustBeOn() {
    if (this.nearby.switches.bluetooth !== 'PoweredOn') throw new Error('Bluetooth is not on');
  }

  private linkTo(deviceId: string) {
    const link = this.links.get(deviceId);
    if (!link) throw new Error('The peripheral is not connected');
    return link;
  }
}
