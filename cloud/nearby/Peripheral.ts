import type { GattService, Sighting } from '@/platform/ble/types';

/** A phone that is connected to a peripheral. */
export interface Link {
  readonly mtu: number;
  /** Arrives only while the phone listens to the characteristic. */
  notify(characteristicUuid: string, value: Buffer): void;
  drop(): void;
}

/** Whatever a phone can find by Bluetooth. Add one to `nearby.peripherals`. */
export interface Peripheral {
  readonly id: string;
  readonly services: GattService[];
  readonly acceptsLinks: boolean;
  /** Nothing while it's silent. */
  advertisement(): Omit<Sighting, 'id'> | undefined;
  read(characteristicUuid: string): Buffer;
  write(characteristicUuid: string, value: Buffer, link: Link): void;
  /** The phone has begun to listen. For peripherals that tell things unasked. */
  listened?(characteristicUuid: string, link: Link): void;
}
