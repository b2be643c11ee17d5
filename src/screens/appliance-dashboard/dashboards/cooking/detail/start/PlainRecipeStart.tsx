/*
 * Finds the one program that fits the recipe, tells what to mind before the start, and sends it.
 * The values shown and the command are both made from the same choices, so the notes match what is
 * sent. Only an air fryer takes a temperature and a time from the recipe's first cooking step;
 * other appliances keep those of the program.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { useParameter } from '@/appliances/hooks/useParameter';
import { buildCommand } from '@/appliances/mapSendCommandPayload';
import { requestOf } from '@/appliances/model/CommandPayload';
import { commandValues } from '@/appliances/model/commandValues';
import { getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { withRecipeNumber } from '../../../ovens/model/withRecipeNumber';
import { useCookingStart } from '../../../ovens/programs/start/useCookingStart';
import { useTooHotFor } from '../../../ovens/programs/start/useTooHotFor';
import { isKnownSmall, smallAppliances } from '../../../small-appliances/dashboard/model/smallAppliances';
import { programOfRecipe } from '../../model/recipePrograms';
import { nearestText, NO_PROGRAM, StartButton, type RecipeStartProps } from './StartButton';

/** Kettles, blenders and air fryers have one program for the whole recipe, which is sent unchanged. */
export function PlainRecipeStart({ facts: { recipe, programs, appliance, cookingSteps } }: RecipeStartProps) {
  const options = useAppSelector(getCurrentApplianceTypeOptions);
  const jug = useParameter('jugType');
  const tooHotFor = useTooHotFor();
  const { start, isStarting } = useCookingStart();
  const found = programOfRecipe(recipe, programs);
  const type = appliance?.applianceTypeName;
  // Appliances without an entry of their own get the general message.
  const caution = isKnownSmall(type) ? smallAppliances[type].beforeStart : 'TO.DASHBOARD.START_MESSAGE';
  // Wrong only if a jug is known and the recipe has a list without it. Without a list the result
  // is undefined, which isn't false, so the start stays possible.
  const isWrongJug = !!jug && recipe.jugCompatibility?.includes(jug) === false;

  // An air fryer uses the program of the recipe's cooking mode.
  const { temperature, cookingTime } = (type === 'AF' && cookingSteps[0]?.program) || {};
  // Both are undefined for anything but an air fryer, and then nothing is asked of the program.
  const choices = { tempSel: temperature, prTime: cookingTime };
  const sent = commandValues(found?.program.parameters, { choices });
  // Values that weren't asked for are skipped. The others are compared as numbers: 200 and '200'
  // are the same, while a value missing from sent becomes NaN and counts as different.
  const differs = Object.entries(choices).some(([name, wanted]) => wanted && Number(sent[name]) !== wanted);

  function send() {
    // Without a program the button gets NO_PROGRAM as its problem, and a press does nothing.
    if (!found || !appliance) return;
    const payload = buildCommand({
      appliance,
      commandName: 'startProgram',
      definition: found.program,
      programName: found.name,
      choices,
      options,
      prStr: translate(recipe.title),
      recipeId: recipe.idRef,
    });
    // Added after the payload is built, so the number is there even if the program names it
    // outside its parameters.
    const parameters = withRecipeNumber(payload.parameters, recipe.idRef);
    start({ ...requestOf({ ...payload, parameters }), originScreen: AnalyticsScreen.RECIPE_DETAILS });
  }

  // The warning of water that is too hot takes the place of the usual caution, so the two never
  // appear together.
  return (
    <StartButton
      problem={found ? isWrongJug && 'RECIPE_PAGE.START.WRONG_JUG' : NO_PROGRAM}
      notes={[
        differs && nearestText(numberOf(sent.tempSel), Number(sent.prTime)),
        tooHotFor(sent.tempSel) ?? translate(caution),
      ]}
      isStarting={isStarting}
      onPress={send}
    />
  );
}
