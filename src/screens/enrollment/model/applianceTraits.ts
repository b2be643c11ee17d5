import { isSP, type ApplianceType } from '@/appliances/model/ApplianceType';
import { RefrigeratorSeriesVersion } from '@/appliances/model/series';
import type { EnrollmentApplianceData } from './enrollmentRecords';

/** A probe is paired with the phone, and never joins a network. */
export const handleAccessoryFlow = isSP;

/** Assumes Bluetooth until the cloud's data about the appliance is loaded. */
export const hasBluetooth = ({ connectivity }: EnrollmentApplianceData) => /ble/i.test(connectivity ?? 'ble');

export const hasTouchScreen = ({ display }: Pick<EnrollmentApplianceData, 'display'>) => /touch/i.test(display ?? '');

/** The Wi-Fi credentials are entered on the appliance's own screen, not in the app. */
export const hasOwnSetup = (appliance: Pick<EnrollmentApplianceData, 'display' | 'seriesVersion'>) =>
  hasTouchScreen(appliance) || isPantrovo(appliance);

export const isPantrovo = ({ seriesVersion }: Pick<EnrollmentApplianceData, 'seriesVersion'>) =>
  seriesVersion === RefrigeratorSeriesVersion.multidoorBrik90kivra9;

/** After its first connection it downloads the software of its power electronics. */
export const makesEppDownload = ({ attributes }: EnrollmentApplianceData) => attributes?.eppDownload === '1';

/** The types that can be added, in the groups of the selection page. */
export const typeGroups = {
  LAUNDRY: ['WM', 'WD', 'TD', 'LC', 'NC'],
  KITCHEN: ['REF', 'FRE', 'WC', 'DW', 'OV', 'MW', 'IH', 'HO'],
  SMALL: ['AF', 'MAF', 'CM', 'KT', 'TO', 'BL', 'HB', 'CH', 'MB', 'SP'],
  CLIMATE: ['AC', 'AP', 'AS', 'VE', 'AW', 'WH', 'HW', 'IN'],
  HOME: ['RVC', 'CVC', 'TV'],
} as const satisfies Record<string, readonly ApplianceType[]>;

const labelPlaces: Partial<Record<string, string>> = {
  WM: 'DOOR',
  WD: 'DOOR',
  TD: 'DOOR',
  LC: 'DOOR',
  DW: 'DOOR',
  OV: 'DOOR',
  MW: 'DOOR',
  REF: 'INSIDE',
  FRE: 'INSIDE',
  WC: 'INSIDE',
  NC: 'INSIDE',
  AC: 'SIDE',
  AW: 'SIDE',
  WH: 'SIDE',
  HW: 'SIDE',
  IN: 'SIDE',
  // A kind of cordless vacuum.
  VacuumCleaner: 'DUST_BIN',
};

/** Where the label with the serial number is, by the type or a kind of it. */
export const labelPlaceOf = (type = '') => labelPlaces[type] ?? 'BOTTOM';
