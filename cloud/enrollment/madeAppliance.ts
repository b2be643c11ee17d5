import type { Model } from '@/appliances/catalogue/Model';
import type { MadeAppliance } from '@/services/model/records/EnrollmentCheck';
import { catalogue } from '../appliances/catalogue';
import type { Cloud } from '../Cloud';

/** One appliance that has been built. Without a connection it has no address. */
export interface Built {
  model: Model;
  serialNumber: string;
  macAddress?: string;
  fwVersion?: string;
  fwLabel?: string;
}

/** What the phone never talks to, by serial number. */
const unconnected = new Map([
  ['3900000000000001', 'CVC-contentsOnly'],
  ['3900000000000002', 'REF-contentsOnly'],
  ['3900000000000003', 'WC-virtual'],
  ['3900000000000004', 'IN-inverter'],
]);

const enrollOptions: Partial<Record<string, MadeAppliance['enrollOption']>> = { DW: '2', OV: '3', AC: '4' };

export const downloadsEpp = ({ record }: Model) => record.applianceTypeName === 'AW';
const hasScreen = ({ record }: Model) => record.applianceTypeName === 'TV';

/** The long code on a label is the serial number and three digits of the factory's. */
const withoutFactoryDigits = (code: string) => (/^\d{19}$/.test(code) ? code.slice(0, 16) : code);

/** The appliance in somebody's home that has this serial number or address. */
export const findOwned = ({ homes }: Cloud, name: string) =>
  homes
    .all()
    .find(({ macAddress, record }) => [macAddress, record.serialNumber?.toLowerCase()].includes(name.toLowerCase()));

export function findBuilt(cloud: Cloud, code = ''): Built | undefined {
  const name = withoutFactoryDigits(code);
  const model = catalogue.find(({ id }) => id === unconnected.get(name));
  if (model) return { model, serialNumber: name };
  const owned = findOwned(cloud, name);
  const serialNumber = owned?.record.serialNumber ?? name;
  return cloud.nearby.find(name) ?? (owned && { model: owned.model, serialNumber, macAddress: owned.macAddress });
}

export function madeAppliance({ model, serialNumber, macAddress, fwVersion, fwLabel }: Built): MadeAppliance {
  const { applianceInstallationType, connectivity, ...record } = model.record;
  const attributes = { ...model.attributes, eppDownload: downloadsEpp(model) ? '1' : '' };
  return {
    ...record,
    serialNumber,
    macAddress,
    fwVersion,
    fwLabel,
    modelName: model.modelName,
    connectivity: connectivity || 'none',
    installationType: applianceInstallationType,
    display: hasScreen(model) ? 'touch' : undefined,
    attributes: Object.entries(attributes).map(([parName, parValue]) => ({ parName, parValue })),
    enrollOption: enrollOptions[record.applianceTypeName] ?? '1',
    singlePairing: { enabled: hasScreen(model) },
  };
}
