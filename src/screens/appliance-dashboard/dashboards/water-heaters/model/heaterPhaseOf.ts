import { isoDay, type Moment } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { isInError } from '@/appliances/model/applianceErrors';
import { valuesIn } from '@/appliances/model/parameterOf';
import type { Phase } from '@/appliances/model/phases/Phase';
import { isRemoteControlOn } from '@/appliances/model/phases/remoteControl';
import { presentEcoSlot } from './ecoSlots';
import { energySourcesOf } from './energySources';
import { modeOfCode } from './modes';
import type { HeaterType, HeaterValues } from './parameters';
import { getActiveStatus } from './phase';

export const valuesOf = (heater?: Appliance): HeaterValues => valuesIn(heater?.lastShadow?.parameters);

export const heaterTypeOf = ({ applianceTypeName }: Pick<Appliance, 'applianceTypeName'>): HeaterType =>
  applianceTypeName === 'HW' ? 'HW' : 'WH';

/** A water heater's phase, from all its reported values. */
export function heaterPhaseOf(heater: Appliance, now: Moment, hasSchedule = false): Phase {
  const values = valuesOf(heater);
  const type = heaterTypeOf(heater);
  const mode = modeOfCode(type, values.machMode);
  return getActiveStatus(
    {
      type,
      mode,
      values,
      hasSchedule,
      slot: mode === 'ECO_MODE' ? presentEcoSlot(values, now) : undefined,
      isConnected: heater.connectionStatus?.category === 'CONNECTED',
      hasError: isInError(heater),
      isRemoteControlOff: !isRemoteControlOn(heater),
    },
    now,
  );
}

/** While a heat pump is running, it only counts as heating if one of its energy sources is active. */
export function phaseText(phase: Phase, values: HeaterValues, now: Moment) {
  // Only heat pumps report the dates of a holiday, from when it's set.
  const hasHolidayBegun = values.vacStartDate !== undefined && values.vacStartDate <= isoDay(now);
  const isAway = hasHolidayBegun && modeOfCode('HW', values.machMode) === 'VAC_MODE';
  if (phase === 'SCHEDULED' && isAway) return translate('WH.MODE.VAC_MODE');
  const isHeating = phase === 'WORKING' && Object.values(energySourcesOf(values)).includes(true);
  return translate(`WASHING_CMD&CTRL.PHASE_${isHeating ? 'HEATING' : phase}.TITLE`);
}
