import { hexOf } from '@/app/core/hexOf';
import type { ProbeReading } from './Probe';

// A reading has four bytes: the temperature in tenths of a degree (signed, big-endian), the battery level in per cent,
// and the fault's number. A probe sends one notification per second. Its advertisement ends with the start of the
// service's UUID, the probe's address and a reading.

export const PROBE_SERVICE = '6b757700-5e7a-4c1d-9a30-2f8c41d7e5b2';
export const READING_CHARACTERISTIC = '6b757701-5e7a-4c1d-9a30-2f8c41d7e5b2';

const COMPANY = [0xff, 0xff];
const SERVICE_BYTES = 4;
const ADDRESS_BYTES = 6;
const READING_BYTES = 4;
const faults = [undefined, 'probeShortFailure', 'probeOpenFailure'] as const;

const bytesOf = (hex: string) => (hex.match(/[\da-f]{2}/gi) ?? []).map((pair) => Number.parseInt(pair, 16));

export function writeReading({ temperature, batteryLevel, fault }: ProbeReading): Uint8Array {
  const tenths = Math.round(temperature * 10);
  return Uint8Array.of(tenths >> 8, tenths, Math.ceil(batteryLevel), faults.indexOf(fault));
}

/** Undefined if the bytes aren't a valid reading. */
export function readReading(bytes: Uint8Array): ProbeReading | undefined {
  if (bytes.length !== READING_BYTES) return undefined;
  const view = new DataView(bytes.buffer, bytes.byteOffset);
  const [batteryLevel, fault] = [view.getUint8(2), view.getUint8(3)];
  if (batteryLevel > 100 || fault >= faults.length) return undefined;
  return { temperature: view.getInt16(0) / 10, batteryLevel, fault: faults[fault] };
}

export const writeAdvertisement = (address: string, reading: ProbeReading) =>
  Uint8Array.of(
    ...COMPANY,
    ...bytesOf(PROBE_SERVICE).slice(0, SERVICE_BYTES),
    ...bytesOf(address),
    ...writeReading(reading),
  );

/** Undefined if the device offers none of these services. */
export function readAdvertisement(bytes: Uint8Array, uuids: readonly string[]) {
  const own = bytes.slice(-(SERVICE_BYTES + ADDRESS_BYTES + READING_BYTES));
  const service = hexOf(own.slice(0, SERVICE_BYTES));
  const reading = readReading(own.slice(SERVICE_BYTES + ADDRESS_BYTES));
  if (!reading || !uuids.some((uuid) => uuid.startsWith(service))) return undefined;
  return { ...reading, id: hexOf(own.slice(SERVICE_BYTES, -READING_BYTES), '-') };
}
