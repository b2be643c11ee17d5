/*
 * Collects the figures that describe a cycle. One function picks temperature, spin, load and
 * energy from the selected command, depending on the type of appliance. The other finds a
 * program's minutes. Neither calls the other: the summary passes on the duration it's given.
 */
import { durationIn, MINUTE_MS } from '@/app/core/durations';
import type { Reading } from '@/app/core/units';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isDW } from '@/appliances/model/ApplianceType';
import { getDWCyclesDuration } from '@/appliances/model/durations/cycleDurations';
import { toProgramCommand } from '@/programs/engine/model/commands/toProgramCommand';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import type { ProgramListEntry } from '@/programs/model/ProgramListEntry';
import { energyEfficiencyDWfunction } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/energyLabels';
import { paseLoadCapacityDW } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/loadCapacity';

/** The figures beside a suggested start. `time` is in minutes. */
export interface CycleSummary {
  temp?: string;
  time?: number;
  spin?: string;
  load?: string;
  drying?: string;
  energyLevel?: number | string;
}

interface Selection {
  activeAppliance: { applianceTypeName: string };
  selectedCommand: CommandSource | null | undefined;
}

interface Figures {
  cycleEnergyLevel?: number | string;
  energyEfficiencyDW?: { programs?: readonly unknown[] } | null;
  cycleDuration?: number;
}

/**
 * Drops anything but a string instead of converting it, so a number 40 becomes undefined and a
 * following `??` can use the next source.
 */
const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

export function getCycleParams(given: Selection & Figures): CycleSummary {
  const { activeAppliance, selectedCommand, cycleEnergyLevel, energyEfficiencyDW, cycleDuration } = given;
  // The lines below read both groups of parameters unchecked, so they rely on toProgramCommand to
  // supply them even for an empty object.
  const { command } = toProgramCommand(selectedCommand ?? {});
  const { parameters, ancillaryParameters: ancillary } = command;
  // Each case spreads these first and then overrides some, so the order within the returned
  // objects matters.
  const common = {
    temp: text(ancillary.temp) ?? parameters.temp,
    time: cycleDuration,
    drying: parameters.dryTime,
    energyLevel: cycleEnergyLevel,
  };
  switch (activeAppliance.applianceTypeName) {
    case 'WM':
    case 'WD':
      // Here the temperature comes from the parameters alone. The ancillary one, which `common`
      // prefers, is ignored.
      return { ...common, temp: parameters.temp, spin: parameters.spinSpeed, load: text(ancillary.suggestedLoadW) };
    // The given cycleEnergyLevel isn't used for this type. The level is computed if there are both
    // efficiency data and a selected command, and is otherwise the ancillary label.
    case 'DW':
      return {
        ...common,
        load: paseLoadCapacityDW(parameters.halfLoad ?? ancillary.halfLoad ?? '0'),
        energyLevel:
          energyEfficiencyDW && selectedCommand?.command
            ? energyEfficiencyDWfunction(energyEfficiencyDW.programs, command)
            : text(ancillary.energyLabel),
      };
    case 'TD':
      return { ...common, load: text(ancillary.suggestedLoadD) };
    default:
      return { ...common, spin: parameters.spinSpeed, load: text(ancillary.suggestedLoadD) };
  }
}

interface DurationSources {
  currentProgram: CommandDefinition | undefined;
  selectedCommand: CommandSource | null | undefined;
  applianceType: string;
  activeCommandId?: string;
  allProgramsList?: readonly Pick<ProgramListEntry, 'key' | 'duration'>[];
}

/** The minutes of a program from the dictionary or from the list of programs. */
export function getRemainingTime(sources: DurationSources): number | undefined {
  const { currentProgram: program, selectedCommand, applianceType, activeCommandId, allProgramsList } = sources;
  // This result is final, with no fallback to the list of programs.
  if (isDW(applianceType) && program?.ancillaryParameters)
    return getDWCyclesDuration(selectedCommand?.command?.parameters ?? {}, program.remainingTimes);
  const own = durationIn(MINUTE_MS, program?.duration as Reading);
  // With `||`, a duration of 0 also falls back to the list, where the entry must have the key of
  // the active command.
  return own || allProgramsList?.find(({ key }) => key === activeCommandId)?.duration;
}
