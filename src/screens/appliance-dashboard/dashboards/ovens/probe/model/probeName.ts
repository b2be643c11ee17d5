import { getApplianceName } from '@/appliances/model/applianceNames';

/** Probes look the same, so the name contains the end of the address, which is also printed on the charger. */
export const probeName = (id: string) => `${getApplianceName('SP')} ${id.replaceAll('-', '').slice(-4).toUpperCase()}`;
