import type { Appliance } from '@/appliances/model/Appliance';
import type { PairedProbe, StandAloneProbeStatus } from './Probe';

export const connectionOf = (status: StandAloneProbeStatus) => (status === 'DISCONNECTED' ? status : 'CONNECTED');

/** Converts a probe to an entry in the list of appliances. */
export const applianceOf = ({ id, enrollmentDate }: PairedProbe, status: StandAloneProbeStatus): Appliance => ({
  macAddress: id,
  id,
  applianceTypeName: 'SP',
  connectivity: 'ble',
  connectionStatus: { category: connectionOf(status) },
  enrollmentDate,
});
