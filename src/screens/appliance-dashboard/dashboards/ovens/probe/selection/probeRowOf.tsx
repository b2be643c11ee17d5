import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import type { ProbeInfo } from '../../model/getProbeInfoList';
import type { RadioWithInformation } from './RadioWithInformationList';

/** One of an oven's probes as a selectable row. It's disabled if the battery is empty. */
export const probeRowOf = ({ idProbe, battery }: ProbeInfo, place: number): RadioWithInformation => ({
  id: idProbe,
  label: translate('PROBE.OVEN.NAME', { number: place + 1 }),
  value: battery === undefined ? undefined : withUnit(battery, '%'),
  icon: { name: battery === 0 ? 'IconEmptyBattery' : 'IconAccessorieProbe' },
  dynamicBattery: battery !== undefined,
  batteryLevel: battery,
  disabledReason: battery === 0 ? translate('OV.COMMON.PROBE_OUT_OF_BATTERY') : undefined,
});
