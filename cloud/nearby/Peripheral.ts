import type { GattService, Sighting } from '@/platform/ble/types';

/** A phone that is connected to a peripheral. */
export interface Link {
  readonly mtu: number;
  /** Only delivered while the phone is subscribed to the characteristic. */
  notify(characteristicUuid: string, value: Buffer): void;
  drop(): void;
}

/** A simulated Bluetooth device. Add it to `nearby.peripherals`. */
export interface Peripheral {
  readonly id: string;
  readonly services: GattService[];
  readonly acceptsLinks: boolean;
  /** Undefined while it doesn't advertise. */
  advertisement(): Omit<Sighting, 'id'> | undefined;
  read(characteristicUuid: string): Buffer;
  write(characteristicUuid: string, value: Buffer, link: Link): void;
  /** Called when the phone subscribes, for peripherals that send values by themselves. */
  listened?(characteristicUuid: string, link: Link): void;
}
