/*
 * Defines the hob's guided questions in order: food type, food, mode, helpers, doneness and coil,
 * ending at the proposal. Each step names the answer it fills and, after the first, the answer it
 * needs, while `next` picks the following screen. The choices come from `hobDishes`, narrowed by
 * the earlier answers. Doneness is left out for dishes with fewer than two levels, and a route
 * parameter carries that fact on to the later screens.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { findHobDish, hobDishes } from '@/services/model/guided/hobDishes';
import { coilObstacle } from '../../../hobs/model/coilObstacle';
import type { Hob } from '../../../hobs/model/Hob';
import { takesCoil } from '../../../hobs/model/zoneAddress';
import { zoneStatus } from '../../../hobs/model/zoneStatus';
import { CoilChoice } from '../../../hobs/start/CoilChoice';
import { getShadow } from '../../../hobs/state/hobFacts';
import { choicesOf, explainedChoicesOf, SPECIAL_WORDS, type Answers } from '../model/choices';
import { hasSensor, hobToggles } from '../model/hobToggles';
import { stepsOf } from '../step/stepsOf';
import { DonenessSlider } from './DonenessSlider';
import { hobFlow, hobProgress } from './hobFlow';
import { HobSwitches } from './HobSwitches';

const step = stepsOf(hobFlow);
const { navigate } = NavigationService;

/**
 * Puts the answers into the names the coil code expects. The coil picker and the obstacle check
 * both use it, so they judge a coil by the same needs.
 */
const needsOf = ({ probe, sensorInCoil }: Answers) => ({
  hasProbeSelected: probe,
  isSensorCoilOptionSelected: sensorInCoil,
});

/**
 * Returns the reason why this hob can't cook the food in this mode, or undefined. The probe is
 * checked first, so a hob that lacks both the probe and a needed sensor reports the probe.
 */
function lackFor(hob: Hob, food: string | undefined, mode: string) {
  const dish = findHobDish(food, mode);
  if (dish?.needsProbe && !hob.hasProbe) return translate('GUIDED.HOB.LACKS_PROBE');
  return dish?.sensor?.isNeeded && !hasSensor(hob) ? translate('GUIDED.HOB.LACKS_SENSOR') : undefined;
}

export const FoodType = step<'FoodType'>({
  title: 'GUIDED.ASK.FOOD_TYPE',
  progress: () => hobProgress(0),
  field: 'foodCategory',
  ownsRecord: true,
  choices: () =>
    choicesOf(
      SPECIAL_WORDS,
      hobDishes.map(({ category }) => category),
    ),
  next: () => navigate(Screen.FoodSelection),
});

export const FoodSelection = step<'FoodSelection'>({
  title: 'GUIDED.ASK.FOOD',
  progress: () => hobProgress(1),
  field: 'subCategory',
  needs: 'foodCategory',
  // Dishes of other categories yield an empty array, which `flatMap` drops.
  choices: ({ chosen }) =>
    choicesOf(
      SPECIAL_WORDS,
      hobDishes.flatMap(({ category, food }) => (category === chosen.foodCategory ? food : [])),
    ),
  next: () => navigate('CookingMode'),
});

export const CookingMode = step<'CookingMode'>({
  title: 'GUIDED.ASK.MODE',
  progress: () => hobProgress(2),
  field: 'cookingMode',
  needs: 'subCategory',
  // Modes this hob can't manage stay in the list with a reason, rather than vanish from it.
  choices({ chosen: { subCategory }, facts }) {
    const modes = hobDishes.flatMap(({ food, mode }) => (food === subCategory ? mode : []));
    return explainedChoicesOf(SPECIAL_WORDS, modes).map((choice) => ({
      ...choice,
      disabledReason: lackFor(facts, subCategory, choice.value),
    }));
  },
  asks: () => true,
  next: () => navigate(Screen.ProbeSelection),
});

export const ProbeSelection = step<'ProbeSelection'>({
  title: 'GUIDED.ASK.HELPERS',
  progress: () => hobProgress(3),
  field: 'probe',
  needs: 'cookingMode',
  readsAnswer: true,
  Body: HobSwitches,
  // Records the switches as `hobToggles` resolves them, so a fixed switch is stored even if nobody
  // touched it. A sole cooking level is filled in here because its question will be skipped; with
  // two or more it is left undefined for the slider.
  settle({ chosen, entry, facts }) {
    const { probe, sensorInCoil } = hobToggles(entry, facts, chosen);
    const [onlyLevel, another] = entry.cookingLevels ?? [];
    return { probe: probe.isOn, sensorInCoil: sensorInCoil.isOn, cookingLevel: another ? undefined : onlyLevel };
  },
  // This must agree with `settle` above: one level or none skips the doneness question, and the
  // flag lets the progress show that.
  next: ({ entry: { cookingLevels = [] } }) =>
    cookingLevels.length > 1
      ? navigate('MeatDoneness')
      : navigate('CoilSelectionGuidedCookingIH', { noMeatDonesses: true }),
});

export const MeatDoneness = step<'MeatDoneness'>({
  title: 'GUIDED.ASK.DONENESS',
  progress: () => hobProgress(4),
  field: 'cookingLevel',
  needs: 'probe',
  readsAnswer: true,
  Body: DonenessSlider,
  // Without an answer the middle level is taken: of five levels index 2, and of four also index 2,
  // the upper of the two middle ones. An empty list gives undefined.
  settle: ({ chosen, entry: { cookingLevels = [] } }) => ({
    cookingLevel: chosen.cookingLevel ?? cookingLevels[Math.floor(cookingLevels.length / 2)],
  }),
  next: () => navigate('CoilSelectionGuidedCookingIH'),
});

export const CoilSelectionGuidedCookingIH = step<'CoilSelectionGuidedCookingIH'>({
  title: 'GUIDED.ASK.COIL',
  description: 'GUIDED.HOB.COIL_HINT',
  progress: ({ params }) => hobProgress(5, params.noMeatDonesses),
  field: 'coilType',
  needs: 'probe',
  readsAnswer: true,
  Body: ({ chosen, change }) => (
    <CoilChoice needs={needsOf(chosen)} selectedCoil={chosen.coil} onSelect={(coil) => change({ coil })} />
  ),
  // Coils are numbered from 1 and `types` from 0, so coil 3 reads `types[2]`. Without a coil or a
  // known type the answer is 'coil'.
  settle: ({ chosen: { coil }, facts }) => ({ coilType: (coil && facts.types[coil - 1]) || 'coil' }),
  // The order matters: a hob that takes no coil has no obstacle here, and the zone's status can be
  // looked up only once a coil is chosen.
  obstacle({ chosen, facts: hob }, state) {
    if (!takesCoil({}, hob)) return undefined;
    if (!chosen.coil) return 'IH.COMMON.COIL_DESC';
    return coilObstacle(hob, zoneStatus(getShadow(state)?.parameters, chosen.coil), needsOf(chosen));
  },
  asks: () => true,
  waits: 1500,
  next: ({ chosen, params: { noMeatDonesses } }) =>
    navigate(Screen.SuggestedSpecialProgram, { noMeatDonesses, selectedCoil: chosen.coil }),
});
