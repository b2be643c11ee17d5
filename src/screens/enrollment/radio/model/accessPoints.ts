import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { macSuffixOf } from './bleProtocol';

const UPDATE_WORDS = [
  'WASHMACHINE',
  'DISHWASHING',
  'OVEN',
  'REFRIGERATOR',
  'HOB',
  'HOOD',
  'TD',
  'WINECOOL',
  'SDA',
  'AIRCONDITIONER',
  'RVC',
  'AIRSENSOR',
  'AIRPURIFIER',
  'EPP',
  'WATERHEATER',
  'HPWATERHEATER',
  'KETTLE',
  'TOASTER',
  'BLENDER',
  'AIRTOWATER',
  'MICROWAVESOVEN',
] as const;
const ENROLLMENT_WORDS = [...UPDATE_WORDS, 'NURSINGCABINET', 'LAUNDRYCENTER'] as const;

const typeWords: Partial<Record<string, string>> = {
  AC: 'AIRCONDITIONER',
  AP: 'AIRPURIFIER',
  AS: 'AIRSENSOR',
  AW: 'AIRTOWATER',
  BL: 'BLENDER',
  DW: 'DISHWASHING',
  FRE: 'REFRIGERATOR',
  HB: 'HOB',
  HO: 'HOOD',
  HW: 'HPWATERHEATER',
  IH: 'HOB',
  KT: 'KETTLE',
  LC: 'LAUNDRYCENTER',
  MW: 'MICROWAVESOVEN',
  NC: 'NURSINGCABINET',
  OV: 'OVEN',
  REF: 'REFRIGERATOR',
  RVC: 'RVC',
  TD: 'TD',
  TO: 'TOASTER',
  WC: 'WINECOOL',
  WD: 'WASHMACHINE',
  WH: 'WATERHEATER',
  WM: 'WASHMACHINE',
} satisfies Partial<Record<ApplianceType, (typeof ENROLLMENT_WORDS)[number]>>;

/** The word for a type in the names of its access points. Types without one use that of small appliances. */
const typeWordOf = (type: string) => typeWords[type] ?? 'SDA';

const namePattern = (prefix: string, words: readonly string[]) =>
  new RegExp(`^${prefix}(${words.join('|')})-[0-9a-f]{4}$`, 'i');

export const ENROLLMENT_ACCESS_POINT = namePattern('WIFI', ENROLLMENT_WORDS);
export const UPDATE_ACCESS_POINT = namePattern('OTA', UPDATE_WORDS);

export const enrollmentAccessPoint = (type: string, suffix: string) => `WIFI${typeWordOf(type)}-${suffix}`;
export const updateAccessPoint = (type: string, suffix: string) => `OTA${typeWordOf(type)}-${suffix}`;

/** The appliance to find. */
export interface WantedAppliance {
  applianceTypeName?: string;
  macAddress?: string;
}

/** The usual name of the access point for enrollment, as far as it's known. */
export const expectedAccessPoint = ({ applianceTypeName, macAddress = '' }: WantedAppliance) =>
  applianceTypeName ? enrollmentAccessPoint(applianceTypeName, macSuffixOf(macAddress)) : 'WIFI';

/** The part of an access point's name before its digits. Which digits follow is up to the appliance. */
export const kindOf = (name: string) => name.toUpperCase().replace(/[^-]*$/, '') || name;

/** Whether both are access points for the same purpose and type of appliance. */
export const isLikeAccessPoint = (expected: string, ssid: string) =>
  [ENROLLMENT_ACCESS_POINT, UPDATE_ACCESS_POINT].some((pattern) => pattern.test(ssid)) &&
  ssid.toUpperCase().startsWith(kindOf(expected));

/** Each radio of an appliance has an address of its own, counted on from its MAC address. */
const RADIOS = 4;

/** Whether the digits in an access point's name are the end of one of the appliance's addresses. */
export function hasDigitsOf(macAddress: string, ssid: string) {
  const [first, told] = [macSuffixOf(macAddress), ssid.split('-')[1] ?? ''].map((digits) =>
    Number.parseInt(digits, 16),
  );
  return (told! - first! + 0x1_00_00) % 0x1_00_00 < RADIOS;
}

/** How long to wait for an appliance's first answer, with the time to answer the phone's question. */
export const GREETING_MS = 30_000;

/** The paths on the appliance's local web server. The last two are for the access point for updates. */
export const LocalPath = {
  configuration: '/http-config.json',
  debugInfo: '/http-readDebugInfo.json',
  /** POST, with the file as the body and its `md5` and `version` in the query. */
  firmware: '/http-ota.json',
  updateStatus: '/http-readOtaStatus.json',
} as const;
