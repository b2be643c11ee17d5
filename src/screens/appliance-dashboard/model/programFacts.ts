import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { plainStartMinutes } from '@/appliances/model/durations/plainStart';

const valueOf = (parameter: ParameterDefinition | undefined) => parameter?.fixedValue ?? parameter?.defaultValue;

/** What a person wants to know of a program before starting it: "1h 8m · 30 °C · 1000 rpm". */
export function programFacts(applianceType: string, program: CommandDefinition): string {
  const { parameters } = program;
  const minutes = plainStartMinutes(applianceType, program);
  const temperature = valueOf(parameters?.temp ?? parameters?.tempSel);
  const spinSpeed = Number(valueOf(parameters?.spinSpeed));
  return [
    minutes && hoursAndMinutes(minutes),
    temperature !== undefined && `${temperature} °C`,
    spinSpeed > 0 && translate('APPLIANCE_DASHBOARD.SPIN', { value: spinSpeed }),
  ]
    .filter(Boolean)
    .join(' · ');
}

/** The programs that may be started from here, in the order of the appliance's panel. */
export function startablePrograms(
  programs: Record<string, CommandDefinition | undefined> = {},
): [name: string, CommandDefinition][] {
  const position = ([, program]: [string, CommandDefinition]) => Number(valueOf(program.parameters?.prPosition)) || 0;
  return (Object.entries(programs) as [string, CommandDefinition][])
    .filter(([, program]) => program && String(valueOf(program.ancillaryParameters?.remoteVisible) ?? '1') === '1')
    .sort((a, b) => position(a) - position(b));
}
