/*
 * Turns a prepared recipe into the request that starts it. The probe choice and the duration are
 * laid over the recipe's own values, getOVpayload builds the payload from them and the appliance's
 * commands, and requestOf wraps it together with the recipe's number. The fields for analytics are
 * added last.
 */
import { translate } from '@/app/core/translate';
import { AnalyticsScreen, MixpanelProgramType } from '@/app/frame/analytics/model/vocabulary';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { isMW } from '@/appliances/model/ApplianceType';
import { requestOf, type CommandPayload, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { mapAncillaries } from '@/appliances/model/commandValues';
import { withRecipeNumber } from '../../model/withRecipeNumber';
import { getOVpayload } from '../../ovenPayloads';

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
  // Later entries win. Without the probe, zoneEmployedProbe1 becomes '0' even if the program names
  // another zone, and the duration replaces the program's prTime as text, so 45 becomes '45'.
  const choices = {
    ...program.parameters,
    ...(withoutProbe && { zoneEmployedProbe1: '0' }),
    prTime: String(duration),
  };
  const selected = { command: { ...program, parameters: choices } };
  const payload = getOVpayload(selected, 'startProgram', commands, appliance, options);
  // A microwave gets preheatStatus '0' whatever the payload holds, while an oven keeps the
  // payload's value.
  const values = { ...payload.parameters, ...(isMW(appliance.applianceTypeName) && { preheatStatus: '0' }) };
  // If the setParameters command has ancillary values, they replace those of the payload as a
  // whole and aren't merged with them.
  const ofSettings = mapAncillaries(commands?.settings?.setParameters?.ancillaryParameters);
  return {
    ...requestOf({
      ...program,
      ...payload,
      parameters: withRecipeNumber(values, idRef),
      ancillaryParameters: Object.keys(ofSettings).length > 0 ? ofSettings : payload.ancillaryParameters,
      recipeId: idRef,
    }),
    originScreen: AnalyticsScreen.RECIPE_DETAILS,
    mpProgramSteps,
    mpProgramKey: title,
    mpProgramName: translate(title),
    mpProgramType: MixpanelProgramType.DEFAULT,
  };
}
