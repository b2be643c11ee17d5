import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { AnalyticsScreen, MixpanelProgramType } from '@/app/frame/analytics/model/vocabulary';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isMW } from '@/appliances/model/ApplianceType';
import { requestOf, type CommandPayload, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { mapAncillaries } from '@/appliances/model/commandValues';

/** The recipe's data, as prepared by its page. */
export interface PreparedRecipe {
  detailRecipe: { idRef?: string; title?: string };
  /** The program for the recipe, with plain values. */
  program: Partial<CommandPayload>;
  /** Minutes in an oven, seconds in a microwave. */
  duration: number;
  mpProgramSteps?: string;
  withoutProbe?: boolean;
}

interface Cooker {
  appliance: Pick<Appliance, 'macAddress' | 'applianceTypeName'>;
  commands: ApplianceCommands | undefined;
  options?: Record<string, string> | null;
}

/** The start command of a recipe for an oven or a microwave. */
export function recipeStart(recipe: PreparedRecipe, { appliance, commands, options }: Cooker): SendCommandRequest {
  const { detailRecipe, program, duration, mpProgramSteps, withoutProbe } = recipe;
  const { idRef, title = '' } = detailRecipe;
  const { macAddress, applianceTypeName: type } = appliance;
  const digits = idRef?.replace(/\D/g, '');
  const longest =
    numberOf(commands?.startProgram?.[program.programName ?? '']?.parameters?.prTime?.maximumValue) ?? Infinity;
  const values: CommandPayload['parameters'] = {
    ...program.parameters,
    ...(withoutProbe && { zoneEmployedProbe1: '0' }),
    ...(isMW(type) && { preheatStatus: '0' }),
    prTime: String(Math.min(duration, longest)),
  };
  // The only value that the appliance expects as a number.
  const parameters = digits ? Object.assign(values, { recipeId: Number(digits) }) : values;
  const ofSettings = commands?.settings?.setParameters?.ancillaryParameters;
  const hasOwn = Object.keys(ofSettings ?? {}).length > 0;
  const ancillaries = hasOwn ? mapAncillaries(ofSettings) : (program.ancillaryParameters ?? {});
  const frame = mapSendCommandPayload(macAddress, 'startProgram', options, ancillaries, parameters, type, true);
  return {
    ...requestOf({ ...program, ...frame, recipeId: idRef }),
    originScreen: AnalyticsScreen.RECIPE_DETAILS,
    mpProgramSteps,
    mpProgramKey: title,
    mpProgramName: translate(title),
    mpProgramType: MixpanelProgramType.DEFAULT,
  };
}
