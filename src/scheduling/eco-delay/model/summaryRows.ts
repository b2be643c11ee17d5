/*
 * Turns a program's figures into rows of title and text. summaryOf gathers the raw values,
 * summaryRows formats each in its own way, and whatever comes out empty is dropped at the end. A
 * figure may therefore be missing at either stage without leaving a blank row.
 */
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { isNC } from '@/appliances/model/ApplianceType';
import { mapCommandValuesToLabels } from '@/programs/engine/model/labels/optionLabels';
import { withChosenDrying } from '@/programs/engine/model/tresk/drying';
import { getEfficiencyLabel } from '@/programs/model/getEfficiencyLabel';
import { cycleFigures } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/cycleFigures';
import { getLoadCapacityWithKg } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/loadCapacity';
import type { ProgramToDelay } from '../../delayed-start/model/ProgramToDelay';
import { getCycleParams, type CycleSummary } from '../../delayed-start/tariff/model/cycleSummary';

/**
 * Derived from the parameter of getCycleParams, so that it follows changes there.
 */
type EfficiencyTable = Parameters<typeof getCycleParams>[0]['energyEfficiencyDW'];

function summaryOf({ type, program, selected, timing }: ProgramToDelay, table: EfficiencyTable): CycleSummary {
  // For these types the duration is the only figure, which leaves at most the TIME row.
  if (isNC(type)) return { time: timing.duration };
  const { energy, loadCapacity } = cycleFigures(type, program, withChosenDrying(selected.command.parameters));
  const summary = getCycleParams({
    activeAppliance: { applianceTypeName: type },
    selectedCommand: selected,
    cycleDuration: timing.duration,
    cycleEnergyLevel: energy,
    energyEfficiencyDW: table,
  });
  // A washer-dryer dries less than it washes.
  return { ...summary, load: loadCapacity };
}

/** The program's figures as texts. Missing ones are left out. */
export function summaryRows(toDelay: ProgramToDelay, table?: EfficiencyTable) {
  const { temp, time, spin, load, drying, energyLevel } = summaryOf(toDelay, table);
  // A missing or empty value is returned as it is, without looking for a label.
  const said = (label: string, value: string | undefined) =>
    value && mapCommandValuesToLabels({ label, value, applianceType: toDelay.type, withUnit: true });
  // A missing level becomes NaN, which isn't greater than 0, so it drops out just as 0 does.
  const energy = Number(energyLevel) > 0 && getEfficiencyLabel(String(energyLevel));
  // The order here is the order of the rows, and the names complete the translation keys. A drying
  // value of '0' gives no row.
  const texts = {
    TIME: time && hoursAndMinutes(time),
    TEMP: said('temp', temp),
    SPIN: said('spinSpeed', spin),
    LOAD: load && getLoadCapacityWithKg(load),
    DRYING: drying !== '0' && said('dryTime', drying),
    ENERGY: energy && translate(energy),
  };
  return Object.entries(texts).flatMap(([name, text]) =>
    text ? [{ title: translate(`DW.DETAIL_SCHEDULE.FIGURES.${name}`), text }] : [],
  );
}
