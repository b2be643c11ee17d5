/*
 * Presents a paired probe as an ordinary appliance, with its id also serving as MAC address.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import type { PairedProbe, StandAloneProbeStatus } from './Probe';
import { probeName } from './probeName';

/**
 * Only 'DISCONNECTED' is passed on; even a probe with 'ERROR' counts as connected.
 */
export const connectionOf = (status: StandAloneProbeStatus) => (status === 'DISCONNECTED' ? status : 'CONNECTED');

/** Converts a probe to an entry in the list of appliances. */
export const applianceOf = ({ id, enrollmentDate }: PairedProbe, status: StandAloneProbeStatus): Appliance => ({
  macAddress: id,
  id,
  applianceTypeName: 'SP',
  nickName: probeName(id),
  connectivity: 'ble',
  connectionStatus: { category: connectionOf(status) },
  enrollmentDate,
});
