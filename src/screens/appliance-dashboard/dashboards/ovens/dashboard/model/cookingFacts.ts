import { hoursAndMinutes } from '@/app/core/durations';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { numberOf, temperatureText, withUnit } from '@/app/core/units';
import type { Appliance } from '@/appliances/model/Appliance';
import { isMW } from '@/appliances/model/ApplianceType';
import { convertSecondsToMinutesAndSeconds } from '../../model/cookDurations';
import type { CookingCommand } from '../../model/CookingCommand';
import { getRightOvProgramTitle } from '../../model/programNames';
import { DEFAULT_UCREATE_RECIPE_ID, LOWEST_TEMPERATURE } from '../../model/vocabulary';

/** A microwave's grill has levels instead of a temperature. */
const heatText = (level: number) =>
  level < LOWEST_TEMPERATURE ? translate('COOKING_OPTIONS.LEVEL', { level }) : temperatureText(level);

/** A program's settings as texts with icons. Settings with the value 0 are left out. */
export function cookingFacts(applianceType: string, values: CookingCommand['parameters'] = {}) {
  const timeText = isMW(applianceType) ? convertSecondsToMinutesAndSeconds : hoursAndMinutes;
  const coreText = (degrees: number) =>
    translate('OVEN_DASHBOARD.CORE_FACT', { temperature: temperatureText(degrees) });
  const rows = [
    ['icon.cross.temperature', values.tempSel, heatText],
    ['icon.cross.rapid', values.powerSel, (watts: number) => withUnit(watts, 'W')],
    ['icon.cross.weight', values.weight, (grams: number) => withUnit(grams, 'g')],
    ['icon.cross.time', values.prTime, timeText],
    ['icon.cross.check', values.tempSelEmployedProbe1, coreText],
  ] as const;
  return rows.flatMap(([icon, reading, textOf]) => {
    const value = numberOf(reading);
    return value ? [{ icon, text: textOf(value) }] : [];
  });
}

/** The `idRef` of the recipe that a command cooks, such as "83#OV"; undefined if it isn't a recipe. */
export function recipeOf(applianceType: string, { recipeId = '', parameters }: CookingCommand) {
  const number = numberOf(parameters?.recipeId);
  // The appliance only knows the number, but an `idRef` may begin with a zero.
  if (number && recipeId.endsWith(`#${applianceType}`) && Number.parseInt(recipeId, 10) === number) return recipeId;
  return number ? `${number}#${applianceType}` : undefined;
}

/** For a recipe it's the recipe's name, not the program's. */
export function cookingTitle(oven: Pick<Appliance, 'applianceTypeName' | 'brand'>, command: CookingCommand) {
  const { programName = '', parameters, ancillaryParameters, attributes } = command;
  const recipe = recipeOf(oven.applianceTypeName, command);
  const recipeKey = `RECIPE.${recipe}.TITLE`;
  if (recipe && checkTranslationAccuracy(recipeKey)) return translate(recipeKey);
  if ((recipe || parameters?.recipeId === DEFAULT_UCREATE_RECIPE_ID) && attributes?.prStr) return attributes.prStr;
  const isKnown = checkTranslationAccuracy(programName);
  return translate(getRightOvProgramTitle(oven, programName, ancillaryParameters?.nameVariants, !isKnown));
}
