import { getApplianceName } from '@/appliances/model/applianceNames';

/** Probes look alike: the end of the address, which is also printed on the charger, tells them apart. */
export const probeName = (id: string) => `${getApplianceName('SP')} ${id.replaceAll('-', '').slice(-4).toUpperCase()}`;
