import { ApplianceType } from '@/appliances/model/ApplianceType';

/*
 * What app and appliance agree on over Bluetooth. The app writes packets (`packets.ts`) to one characteristic. The
 * appliance answers each on another, with one line of JSON in as many notifications as that takes.
 * Not yet checked against real hardware: the UUIDs, the name's form, the answers' form and the log request.
 */

export const ENROLL_SERVICE = '6b757600-5e7a-4c1d-9a30-2f8c41d7e5b2';

export const Characteristic = {
  request: '6b757601-5e7a-4c1d-9a30-2f8c41d7e5b2',
  answer: '6b757602-5e7a-4c1d-9a30-2f8c41d7e5b2',
  /** Six bytes. */
  macAddress: '6b757603-5e7a-4c1d-9a30-2f8c41d7e5b2',
} as const;

export const END_OF_ANSWER = 0x0a;

/** An appliance's manufacturer data ends in one of these. */
export const APPLIANCE_MARKS: readonly number[] = [0xcc, 0xcd];

const types = Object.values(ApplianceType);

/** The Bluetooth name contains only the first two letters of the type. */
const codeOf = (type: string) => type.slice(0, 2);

/** How a name goes on after the type is up to the appliance. Its manufacturer data tells it from other devices. */
export const APPLIANCE_NAME = new RegExp(`^(${types.map(codeOf).join('|')})`);

export const macSuffixOf = (macAddress: string) => macAddress.replace(/\W/g, '').slice(-4).toUpperCase();

/** How the names of a type begin. Washer-dryers use the code for washing machines. */
export const nameCodeOf = (type: string) => (type === ApplianceType.WD ? ApplianceType.WM : codeOf(type));

/** "WM-4F2A": the usual name. Some appliances have other digits, as each of their radios has an address of its own. */
export const advertisedName = (type: string, macAddress: string) => `${nameCodeOf(type)}-${macSuffixOf(macAddress)}`;

/** "RE-4F2A" is a REF. */
export const typeOfName = (name: string | null | undefined) =>
  types.find((type) => codeOf(type) === codeOf(name ?? ''));
