import { isSP, type ApplianceType } from '@/appliances/model/ApplianceType';
import { RefrigeratorSeriesVersion } from '@/appliances/model/series';
import type { EnrollmentApplianceData } from './enrollmentRecords';

/** A probe is paired with the phone, and never joins a network. */
export const handleAccessoryFlow = isSP;

/** Until the cloud has told otherwise, an appliance is taken to have it. */
export const hasBluetooth = ({ connectivity = 'ble' }: EnrollmentApplianceData) => /ble/i.test(connectivity);

/** The home network is entered on its own screen. */
export const hasOwnSetup = (appliance: Pick<EnrollmentApplianceData, 'display' | 'seriesVersion'>) =>
  appliance.display === 'touch' || isPantrovo(appliance);

export const isPantrovo = ({ seriesVersion }: Pick<EnrollmentApplianceData, 'seriesVersion'>) =>
  seriesVersion === RefrigeratorSeriesVersion.multidoorBrik90kivra9;

/** After its first connection it downloads the software of its power electronics. */
export const makesEppDownload = ({ attributes }: EnrollmentApplianceData) => attributes?.eppDownload === '1';

/** The types that can be added, as the choice groups them. */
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
};

/** Where the label with the serial number is. */
export const labelPlaceOf = (type = '') => labelPlaces[type] ?? 'BOTTOM';
