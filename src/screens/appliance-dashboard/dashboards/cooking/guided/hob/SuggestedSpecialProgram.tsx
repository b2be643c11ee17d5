/*
 * Presents the program proposed for the guided answers and starts it on the chosen coil.
 * `WithProposal` hands over the suggested cycle and the choices; `Proposal` builds a program from
 * them, lists its settings and ties the start button to the obstacle found for that program and
 * coil. The coil and the note about a skipped doneness step come from the route, not from the
 * choices.
 */
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { checkTranslationAccuracy, translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { demoSlice } from '@/appliances/state/demoSlice';
import { GlyphMap } from '@/generated/icons/glyphs';
import { WaitingPan } from '@/generated/icons/hob';
import type { GuidedChoices, SuggestedCycle } from '@/services/model/records/guidedCooking';
import { programOf } from '../../../hobs/hobPayload';
import { joined } from '../../../hobs/hobTexts';
import { placeKeyOf } from '../../../hobs/model/Hob';
import { isUsed, phasesOf, type PhaseValues } from '../../../hobs/model/phases';
import { useSecondCookingPopUp } from '../../../hobs/start/useSecondCookingPopUp';
import { useStartObstacle } from '../../../hobs/start/useStartObstacle';
import { useStartOnCoil } from '../../../hobs/start/useStartOnCoil';
import { useHob } from '../../../hobs/state/useHob';
import { OVEN_WORDS, SPECIAL_WORDS } from '../model/choices';
import type { Progress } from '../model/Progress';
import { Advice } from '../proposal/Advice';
import { SpecialProgramCard, type ProposalLine } from '../proposal/SpecialProgramCard';
import { WithProposal } from '../proposal/WithProposal';
import { GuidedPage } from '../step/GuidedPage';
import { hobFlow, hobProgress } from './hobFlow';

/**
 * Gives one line per used phase and, where it applies, one for the temperature. With two used
 * phases the first reads as heating up and the second as cooking; if the probe was chosen, the
 * second is worded as a longest time, since the core temperature is shown as well.
 */
function settingLines(
  parameters: PhaseValues | undefined,
  { probe, sensorInCoil }: GuidedChoices,
): (ProposalLine | false)[] {
  // Unused phases must go before places are compared, or the last used phase might not be
  // recognised as the cooking one.
  const phases = phasesOf(parameters).filter(isUsed);
  // The temperature is that of the last used phase. Without phases the empty object leaves it
  // undefined, and no temperature line appears.
  const { temp } = phases.at(-1) ?? {};
  // The last entry needs both a temperature and a chosen helper. If probe and sensor are both on,
  // the probe decides icon and label.
  return [
    ...phases.map(({ power = 0, duration = 0 }, place): ProposalLine => {
      const isLast = place === phases.length - 1;
      return {
        icon: isLast ? GlyphMap.clock : 'icon.cross.rapid',
        label: translate(`GUIDED.HOB.${isLast ? (probe ? 'COOK_AT_MOST' : 'COOK') : 'HEAT'}`, { power }),
        value: hoursAndMinutes(duration),
      };
    }),
    !!temp &&
      !!(probe || sensorInCoil) && {
        icon: GlyphMap[probe ? 'hobs-general-probe' : 'vokra317-temp-on'],
        label: translate(probe ? 'COOKING_OPTIONS.CORE_TEMPERATURE' : 'GUIDED.HOB.HELD_AT'),
        value: temperatureText(temp),
      },
  ];
}

/** Suggestions whose key has no translation are left out. */
const adviceOf = ({ suggestion, info }: SuggestedCycle) =>
  Object.entries({ COOKING_SUGGESTION: suggestion, OTHER_INFO: info }).flatMap(([title, key]) =>
    key && checkTranslationAccuracy(key) ? { title: translate(SPECIAL_WORDS + title), text: translate(key) } : [],
  );

function Proposal({ cycle, choices, progress }: { cycle: SuggestedCycle; choices: GuidedChoices; progress: Progress }) {
  const { selectedCoil: coil } = useKuvRoute<'SuggestedSpecialProgram'>().params;
  const { subCategory, cookingMode, cookingLevel, probe } = choices;
  const hob = useHob();
  const food = translate(`${SPECIAL_WORDS}${subCategory}`);
  const mode = translate(`${SPECIAL_WORDS}${cookingMode}`);
  const subtitle = joined(mode, cookingLevel && translate(OVEN_WORDS + cookingLevel));
  // The build may yield nothing. The card then falls back to the cycle's own parameters, and a
  // press starts nothing.
  const built = programOf(hob, cycle.programName, { probe, overrides: cycle.parameters });
  // The copy carries the translated food, mode and level as `prStr`, so the started program bears
  // the same words as the card.
  const program = built && { ...built, attributes: { ...built.attributes, prStr: joined(food, subtitle) } };
  const obstacle = useStartObstacle(program, coil);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { start, isStarting } = useStartOnCoil({ hasProbeSelected: probe, withoutParams: isDemoMode });
  const { getSecondCookingPopUp } = useSecondCookingPopUp();

  const context = { originScreen: AnalyticsScreen.HOB_GUIDED_COOKING_SUGGESTED_PROGRAM };
  // The start is passed as a callback, which leaves it to the pop-up hook when it runs.
  const onPress = () =>
    getSecondCookingPopUp(() => program && start({ program, coil, ancillaries: cycle.ancillaryParameters, context }));
  // Without a coil in the route this is false, and the card gets no line for the place.
  const place = !!coil && {
    icon: WaitingPan,
    label: translate('GUIDED.HOB.COIL'),
    value: translate(placeKeyOf(hob, coil)),
  };

  return (
    <GuidedPage
      flow={hobFlow}
      progress={progress}
      button={{ label: translate('OV.COMMON.START'), obstacle, isLoading: isStarting, onPress, testID: 'Start' }}
      caution={translate('IH.START.ONLY_NEARBY')}
    >
      <SpecialProgramCard
        food={subCategory}
        title={food}
        subtitle={subtitle}
        lines={[place, ...settingLines(program?.parameters ?? cycle.parameters, choices)]}
      />
      <Advice parts={adviceOf(cycle)} />
    </GuidedPage>
  );
}

const chooseAgain = () => NavigationService.navigate(Screen.FoodSelection);

export function SuggestedSpecialProgram() {
  // Steps count from 0, so 6 is the last of the seven. The same progress goes to the wrapper and
  // to the proposal, which keeps both in step.
  const progress = hobProgress(6, useKuvRoute<'SuggestedSpecialProgram'>().params.noMeatDonesses);
  return (
    <WithProposal flow={hobFlow} progress={progress} chooseAgain={chooseAgain}>
      {(cycle, choices) => <Proposal cycle={cycle} choices={choices} progress={progress} />}
    </WithProposal>
  );
}
