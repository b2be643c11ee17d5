/*
 * Turns the due or chosen step of a recipe into a plan, shows what the plan says about itself, and
 * starts it. inMicrowave or inOven makes the plan anew at each drawing, from the recipe's facts
 * and the probe's state. The same plan feeds the notes, the problem and the start, so what is sent
 * is what was announced. Only preheating is decided at the press, because it depends on how long
 * ago the oven was last in use.
 */
import { useState, type ComponentProps } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { timeOf } from '@/app/core/timeOf';
import { translate } from '@/app/core/translate';
import { numberOf, withUnit } from '@/app/core/units';
import { MixpanelProgramSteps } from '@/app/frame/analytics/model/vocabulary';
import { commandValues } from '@/appliances/model/commandValues';
import { nearestIn, offerOf } from '@/appliances/model/offers';
import { HEAT_MS } from '@/appliances/model/preheats';
import { convertSecondsToMinutesAndSeconds } from '../../../ovens/model/cookDurations';
import { NO_PROBE } from '../../../ovens/model/probeAtHand';
import { untilDoneText } from '../../../ovens/options/model/cookingSettings';
import { isTooHot, withTimeForCore } from '../../../ovens/programs/model/cookingDraft';
import { temperatureCap, type ProbeFacts } from '../../../ovens/programs/model/probeRules';
import type { PreparedRecipe } from '../../../ovens/programs/recipe/recipeStart';
import { useRecipeStart } from '../../../ovens/programs/recipe/useRecipeStart';
import { getProbeSupport } from '../../../ovens/state/getProbeAtHand';
import { getCommandMWRecip } from '../../recipeCommands';
import { recipesSlice } from '../../state/recipesSlice';
import { ovenRecipeProgram } from '../model/ovenRecipeProgram';
import { dueStep } from '../model/stepPrograms';
import type { RecipeFacts } from '../useRecipeFacts';
import { nearestText, NO_PROGRAM, StartButton, type RecipeStartProps } from './StartButton';

type CookingStep = RecipeFacts['cookingSteps'][number];
/**
 * What is needed to show and start one step. No plan at all means that no program was found, while
 * a plan with a problem has a program that can't be started now.
 */
type Plan = Pick<PreparedRecipe, 'program' | 'duration' | 'withoutProbe'> & {
  /**
   * The key of a text, or something falsy if nothing is in the way.
   */
  problem?: string | false;
  notes?: ComponentProps<typeof StartButton>['notes'];
};

function inMicrowave(
  { facts: { recipe, programs, appliance } }: RecipeStartProps,
  { step }: CookingStep,
): Plan | undefined {
  // The function takes a list of steps, so the one step is wrapped in a list and the first command
  // is taken out of the result.
  const [program] = getCommandMWRecip(programs, undefined, [step], recipe.idRef, appliance?.macAddress) ?? [];
  if (!program) return undefined;
  const { prTime, powerSel } = program.parameters;
  // The time as the appliance's program allows it, which may differ from the one asked for. Both
  // are compared as numbers, and only a difference is worth a note.
  const sent = commandValues(programs?.[program.programName ?? '']?.parameters, { choices: { prTime } }).prTime;
  const possible = { temperature: withUnit(powerSel, 'W'), time: convertSecondsToMinutesAndSeconds(Number(sent)) };
  const isAsShown = numberOf(sent) === numberOf(prTime);
  return {
    program,
    duration: Number(prTime),
    notes: [!isAsShown && translate('RECIPE_PAGE.START.NEAREST', possible)],
  };
}

function inOven(
  { facts, probe }: RecipeStartProps,
  { step, program }: CookingStep,
  support: Omit<ProbeFacts, 'withProbe'>,
): Plan | undefined {
  // Decided for each step: if only the first of two steps has a core temperature, the second cooks
  // by time although the probe is switched on.
  const withProbe = probe.probeStatus && !!program.probeTemperature;
  // A target of 0 stands for cooking without the probe.
  const choice = { target: withProbe ? (probe.coreOf(program) ?? 0) : 0, idProbe: probe.idSelectedProbe };
  const found = ovenRecipeProgram(facts.recipe, step, program, facts.programs, choice);
  if (!found) return undefined;
  const { draft, definition } = found;
  // The support facts come without withProbe because it's known only here, for this step.
  const maxTemperatureFromProgramRules = temperatureCap(draft, definition, { ...support, withProbe });
  const isTooHotForProbe =
    isTooHot(draft, { program: definition, maxTemperatureFromProgramRules }) && 'RECIPE_PAGE.START.TOO_HOT';
  // A missing probe gets the recipe's own text, and other obstacles are passed on as they are. It
  // counts only if this step uses the probe.
  const ofProbe = probe.probeObstacle === NO_PROBE ? 'RECIPE_PAGE.START.NO_PROBE' : probe.probeObstacle;
  const { parameters } = draft.command;
  // Counts only for a recipe that names no time.
  const { tempSel, prTime } = withProbe ? withTimeForCore(parameters, definition) : parameters;
  // For a step of 75 minutes and an own time of 23, the larger one is wanted with the probe, so
  // 75, but 23 without it. An own time of 0 means none, and 75 is used either way.
  const usual = program.cookingTime || Number(prTime);
  // The person's own time may have been for less food, and would stop it before the core is done.
  const wanted = withProbe ? Math.max(facts.customDuration, usual) : facts.customDuration || usual;
  // The oven offers only certain times. If none can be found, the wanted one is kept.
  const duration = nearestIn(offerOf(definition.parameters?.prTime), wanted) ?? wanted;
  // A step that names no temperature can't differ in it, so only the time is compared then.
  const isAsShown = duration === wanted && (!program.temperature || program.temperature === numberOf(tempSel));
  return {
    program: draft.command,
    duration,
    notes: [
      !isAsShown && nearestText(numberOf(tempSel), duration),
      withProbe && untilDoneText({ prTime: String(duration) }, { program: definition }),
    ],
    withoutProbe: !withProbe,
    problem: (withProbe && ofProbe) || isTooHotForProbe,
  };
}

/**
 * Compared with tempSel: roasting at 190 leaves the oven hot, proving at 38 doesn't.
 */
const HOT = 150;

/** Whether the step before has left the oven hot. The food is in it, and would cook on while it preheats. */
function isHotFrom(before: CookingStep | undefined, oven: RecipeFacts['appliance']) {
  const { activityStarted, activityEnded, parameters } = oven?.lastActivity ?? {};
  const [begun, ended] = [timeOf(activityStarted), timeOf(activityEnded)];
  // What the oven reports about its last run goes before what the recipe planned. With neither, 0
  // counts as cold.
  const temperature = numberOf(parameters?.tempSel) ?? before?.program.temperature ?? 0;
  // The run must have lasted at least the time for heating up, or the oven never got hot, and must
  // have ended less than that time ago. Without a step before, there is no food inside yet, and
  // the oven preheats as usual.
  return !!before && temperature >= HOT && ended - begun >= HEAT_MS && Date.now() - ended < HEAT_MS;
}

/** Starts one step at a time on an oven or a microwave, as the person has something to do between two steps. */
export function OvenRecipeStart(props: RecipeStartProps) {
  const { recipe, appliance, applianceType, cookingSteps } = props.facts;
  const dispatch = useAppDispatch();
  const started = useAppSelector((state) => recipesSlice.selectors.getStartedStep(state, recipe.idRef));
  // Passing the function itself reads the clock only at the first drawing, so dueStep gets the
  // same moment as long as the page is open.
  const [openedAt] = useState(Date.now);
  // Undefined until the person picks a step. From then on the pick goes before the step that is
  // due.
  const [number, setNumber] = useState<number>();
  const support = useAppSelector(getProbeSupport);
  const { startRecipe, isStarting } = useRecipeStart();

  const step = cookingSteps.find((each) => each.number === number) ?? dueStep(cookingSteps, started, openedAt);
  const plan = step && (applianceType === 'MW' ? inMicrowave(props, step) : inOven(props, step, support));
  const hasSeveral = cookingSteps.length > 1;
  const mpProgramSteps = hasSeveral ? MixpanelProgramSteps.MULTI : MixpanelProgramSteps.SINGLE;

  function start() {
    if (!plan) return;
    // With a single step there is nothing to choose, so no step is stored.
    if (hasSeveral) dispatch(recipesSlice.actions.askForStep({ id: recipe.idRef, number: step.number }));
    const { parameters } = plan.program;
    // For the first step the index is -1, which gives undefined, and isHotFrom then returns false.
    const before = cookingSteps[cookingSteps.indexOf(step) - 1];
    // Only a program that has the parameter is changed; none is added to one without it. The text
    // '0' is truthy too, but setting it to '0' again changes nothing.
    const isHot = parameters?.preheatStatus && isHotFrom(before, appliance);
    // A copy, so that the plan on show stays as it is.
    const program = isHot ? { ...plan.program, parameters: { ...parameters, preheatStatus: '0' } } : plan.program;
    startRecipe({ ...plan, program, detailRecipe: recipe, mpProgramSteps });
  }

  return (
    <>
      {step && hasSeveral && (
        <SegmentedControl
          segments={cookingSteps.map((each) => ({
            value: each.number,
            label: translate('IH.DETAIL.STEP', { number: each.number }),
          }))}
          value={step.number}
          onChange={setNumber}
          accessibilityLabel={translate('RECIPE_PAGE.START.WHICH_STEP')}
        />
      )}
      <StartButton
        problem={plan ? plan.problem : NO_PROGRAM}
        notes={plan?.notes}
        isStarting={isStarting}
        onPress={start}
      />
    </>
  );
}
