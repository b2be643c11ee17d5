/*
 * Shows the oven program proposed by the service and lets the person adjust and start it. The
 * outer component works out the progress and resolves the program's name, and passes them with the
 * cycle and choices through the wrappers to the inner one. There, a single cooking draft feeds the
 * settings, the person's own time and the start button. `opened` stays the reference for the
 * proposal while `draft` takes the edits, and comparing the two tells whether the person has a
 * time of their own.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { getActiveApplianceCommands, getStartProgram } from '@/appliances/state/activeAppliance';
import { doneAt } from '@/services/model/guided/Doneness';
import { findOvenDish, ovenDishCard, ovenDishId } from '@/services/model/guided/ovenDishes';
import type { GuidedChoices, SuggestedCycle } from '@/services/model/records/guidedCooking';
import { getSuggestedPrName } from '../../../ovens/model/guidedCookingValues';
import { preheatMinutes } from '../../../ovens/model/ovenMinutes';
import { offerFor, settingsOf, valueFor } from '../../../ovens/options/model/cookingSettings';
import { nearestIn } from '@/appliances/model/offers';
import { CookingSettings } from '../../../ovens/programs/detail/CookingSettings';
import { useCookingDraft } from '../../../ovens/programs/detail/useCookingDraft';
import { isTooHot, takesProbe } from '../../../ovens/programs/model/cookingDraft';
import { cookingSuggestion } from '../../../ovens/programs/model/cookingSuggestion';
import { useProgramTitle } from '../../../ovens/programs/useProgramTitle';
import { getProbeAtHand } from '../../../ovens/state/getProbeAtHand';
import { getCleaningType } from '../../../ovens/state/ovenFacts';
import { OVEN_WORDS } from '../model/choices';
import { ovenProgress } from '../model/ovenProgress';
import type { Progress } from '../model/Progress';
import { Advice } from '../proposal/Advice';
import { IfStartable } from '../proposal/IfStartable';
import { SpecialProgramCard } from '../proposal/SpecialProgramCard';
import { useProposalStart } from '../proposal/useProposalStart';
import { WithProposal } from '../proposal/WithProposal';
import { GuidedPage } from '../step/GuidedPage';
import { ovenFlow } from './ovenFlow';
import { OwnTime } from './OwnTime';

interface ProposalProps {
  programName: string;
  cycle: SuggestedCycle;
  choices: GuidedChoices;
  progress: Progress;
}

function Proposal({ programName, cycle, choices, progress }: ProposalProps) {
  const { probe, idSelectedProbe } = useKuvRoute<'TolviProbeSuggestedProgram'>().params;
  const { technique = '', foodCategory: food = '', cookingLevel } = choices;
  // Whoever has chosen the probe doesn't cook by the clock because the service names no temperature for it.
  const dish = findOvenDish(technique, food);
  // A proposed probe temperature of 0 counts as none, like a missing one; then the core comes from
  // the dish at the chosen level. For an unknown dish it stays undefined and no probe is offered.
  const core = cycle.probeTemperature || (dish && doneAt(dish, cookingLevel).core);
  const offersProbe = useAppSelector(
    (state) => !!probe && !!core && takesProbe({ program: getStartProgram(state)?.[programName] }),
  );
  // Here prTime is in minutes, as the oven's duration settings are, unlike the seconds of the
  // microwave's draft.
  const parameters = { tempSel: String(cycle.temperature), prTime: String(cycle.programTime) };
  const cooking = useCookingDraft({ command: { programName, parameters } }, { isTimedForRoast: !cycle.programTime });
  const { draft, opened, bounds, withProbe } = cooking;
  const titleOf = useProgramTitle();
  const { idProbe, probeObstacle } = useAppSelector((state) => getProbeAtHand(state, idSelectedProbe), shallowEqual);

  // An effect event reads the latest draft and bounds without making them a reason to run again. A
  // target already in the draft comes before the proposed core, so a change of probe doesn't undo
  // the person's temperature.
  const aimProbe = useEffectEvent((heard: string | undefined) => {
    const wanted = valueFor('PROBE', draft.command.parameters) || core;
    const target = nearestIn(offerFor('PROBE', bounds), wanted ?? 0);
    if (offersProbe && target) cooking.chooseProbe({ target, idProbe: heard });
  });
  // This runs before the screen is painted, and again when another probe is found. An undefined id
  // still selects cooking with the probe; the obstacle is then reported through the button.
  useLayoutEffect(() => aimProbe(idProbe), [idProbe]);

  // Taken from the opened command, so it doesn't move when the person changes the settings.
  const preheating = useAppSelector((state) => preheatMinutes(opened.command, getActiveApplianceCommands(state)));
  const isPreheatedAsUsual = useAppSelector(
    (state) => preheatMinutes(draft.command, getActiveApplianceCommands(state)) === preheating,
  );
  const id = ovenDishId({ technique, food });
  // If 35 minutes without preheating were kept and the usual preheating took 10, the next proposal
  // would offer 25. So a time is only kept while the preheating is the usual one.
  const minutes = valueFor('DURATION', draft.command.parameters);
  // The cloud keeps the oven's whole time, from which the next proposal takes off the usual preheating.
  const hasOwnTime = !probe && isPreheatedAsUsual && minutes !== valueFor('DURATION', opened.command.parameters);
  // A probe's obstacle only matters while the draft cooks with the probe, and it comes before the
  // warning about the temperature.
  const button = useProposalStart(draft, {
    problem: (withProbe && probeObstacle) || (isTooHot(draft, bounds) && 'COOKING_DETAIL.LOWER_TEMPERATURE'),
    ancillaries: hasOwnTime && { guidedCookingSelection: id },
  });
  // Forgetting an own time passes the proposed one, which may be undefined; 0 then selects the
  // nearest duration on offer.
  const setMinutes = (wanted = 0) =>
    cooking.change({ prTime: String(nearestIn(offerFor('DURATION', bounds), wanted)) });

  const program = titleOf({ ...bounds.program, programName });
  // The caution is for those who asked for a probe that this program can't use. They don't see an
  // own time either, as it belongs to cooking without a probe.
  return (
    <GuidedPage
      flow={ovenFlow}
      progress={progress}
      button={button}
      caution={probe && !offersProbe ? translate('RECIPE_PAGE.PROBE.BY_TIME') : undefined}
    >
      <SpecialProgramCard
        food={food}
        title={translate(ovenDishCard({ technique, food }).title)}
        subtitle={cookingLevel ? `${program} · ${translate(OVEN_WORDS + cookingLevel)}` : program}
      />
      <CookingSettings
        cooking={cooking}
        settings={[...settingsOf(bounds), ...(offersProbe ? (['TEMPERATURE_TARGET_PROBE'] as const) : [])]}
      />
      {!probe && (
        <OwnTime id={id} minutes={minutes} proposed={cycle.programTime} preheating={preheating} onChange={setMinutes} />
      )}
      <Advice parts={cookingSuggestion({ suggestionsParamsMW: { ...cycle.suggestions } })} />
    </GuidedPage>
  );
}

/**
 * Goes back to the question about the food, past a doneness page that may lie between.
 */
const chooseAgain = () => NavigationService.popToFirsOrLastOccurrence(Screen.FoodTypeTolviProbe);

/** The proposed oven program. Its settings can still be changed. */
export function OvenGuidedSuggestedProgram() {
  const { withoutMeatDoneness } = useKuvRoute<'TolviProbeSuggestedProgram'>().params;
  const hasProbeStep = useAppSelector((state) => ovenFlow.select(state).takesProbe);
  const programs = useAppSelector(getStartProgram);
  const cleaningType = useAppSelector(getCleaningType);
  // The progress is looked up under this screen because the table has no entry for the page's own
  // route. With the probe step it's 4 of 5 steps, counted from 0; without it, 3 is capped to 2 of
  // 3.
  const progress = ovenProgress(Screen.SuggestedSpecialProgram, hasProbeStep, withoutMeatDoneness);
  return (
    <WithProposal flow={ovenFlow} progress={progress} chooseAgain={chooseAgain}>
      {(cycle, choices) => {
        // The start check and the proposal must both get this resolved name, as the proposal also
        // finds the program's definition by it.
        const programName = getSuggestedPrName(cycle.prName ?? '', cleaningType, programs);
        return (
          <IfStartable
            flow={ovenFlow}
            progress={progress}
            cycle={{ ...cycle, prName: programName }}
            food={choices.foodCategory}
          >
            <Proposal programName={programName} cycle={cycle} choices={choices} progress={progress} />
          </IfStartable>
        );
      }}
    </WithProposal>
  );
}
