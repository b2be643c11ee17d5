/*
 * Builds the pages of guided cooking in an oven from `ovenFlow`: the probe, the technique, the
 * food and, where it matters, the doneness, up to the suggested program. The answers from the
 * technique onwards belong to the flow's record, while the probe travels from page to page as a
 * route parameter. What a page offers is narrowed by the oven's programs, the probe and the
 * earlier answers.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { MixpanelWowFeatures } from '@/app/frame/analytics/model/vocabulary';
import { findOvenDish, ovenDishes } from '@/services/model/guided/ovenDishes';
import { getProbeAtHand } from '../../../ovens/state/getProbeAtHand';
import { dishIcon } from '../dishIcon';
import { choicesOf, cookableWith, explainedChoicesOf, OVEN_WORDS, type Answers } from '../model/choices';
import { ovenProgress } from '../model/ovenProgress';
import type { OvenStepParams } from '../model/routes';
import { asksDoneness } from '../model/turns';
import { PinkWarning } from '../step/PinkWarning';
import { probeChoices } from '../step/probeChoices';
import { stepsOf } from '../step/stepsOf';
import { navigateToCookingTechnique } from './navigateToGuidedCooking';
import { ovenFlow, type OvenFacts } from './ovenFlow';
import { ProbeHelp } from './ProbeHelp';
import { ProbeStatusListSection } from './ProbeStatusListSection';

const step = stepsOf(ovenFlow);
const { navigate } = NavigationService;

/**
 * The route is fixed when a step is declared, the facts come later. They are needed because the
 * progress also depends on whether the oven takes a probe.
 */
const progressAt =
  (route: Screen) =>
  ({ facts }: { facts: OvenFacts }) =>
    ovenProgress(route, facts.takesProbe);

/**
 * With a probe, only dishes that have a `core` are left. The pages for technique and food both use
 * this list, so a technique is offered only if one of its dishes passes the same filter on the
 * next page.
 */
const dishesFor = ({ programs }: OvenFacts, { probe }: OvenStepParams) =>
  cookableWith(ovenDishes, programs).filter(({ core }) => core || !probe);

/**
 * Whatever the later pages need to know about the probe has to be listed here, as other parameters
 * aren't passed on.
 */
const carried = ({ probe, multipleProbe, idSelectedProbe, probeStandAlone }: OvenStepParams) => ({
  probe,
  multipleProbe,
  idSelectedProbe,
  probeStandAlone,
});

/**
 * Both ways to the proposal end here. `withoutMeatDoneness` is true when the food page leads
 * straight to it, and false after the doneness page.
 */
const propose = ({ foodCategory: selected }: Answers, params: OvenStepParams, withoutMeatDoneness: boolean) =>
  navigate('TolviProbeSuggestedProgram', {
    ...carried(params),
    selected,
    withoutMeatDoneness,
    wowFeature: MixpanelWowFeatures.GUIDED_COOKING,
  });

/** The probe is chosen before anything is stored, so this choice is passed as a route parameter. */
const probeStep = stepsOf({ ...ovenFlow, record: undefined });

export const ProbeForm = probeStep<'ProbeForm'>({
  title: 'GUIDED.ASK.PROBE',
  progress: progressAt(Screen.GuidedCookingProbeSelection),
  field: 'probe',
  choices: probeChoices,
  // The person's own answer wins, even if it's false, because `??` only replaces null and
  // undefined. Before that the route decides: with `params.probe` true, the probe is selected from
  // the start.
  settle: ({ chosen, params }) => ({ probe: chosen.probe ?? !!params.probe }),
  Body: ({ chosen, facts }) => chosen.probe && facts.probeObstacle && <ProbeHelp obstacle={facts.probeObstacle} />,
  // Whoever chooses to cook without a probe isn't held up by a problem with it.
  obstacle: ({ chosen, facts }) => (chosen.probe ? facts.probeObstacle : undefined),
  next: ({ chosen }) => navigateToCookingTechnique(chosen.probe),
});

export const GuidedCookingProbeSelection = probeStep<'GuidedCookingProbeSelection'>({
  title: 'GUIDED.ASK.WHICH_PROBE',
  progress: progressAt(Screen.GuidedCookingProbeSelection),
  field: 'idProbe',
  Body: ProbeStatusListSection,
  // Choosing no probe clears the way, and choosing none of the cards asks for an answer. For a
  // chosen probe the obstacle is looked up by its identifier, since `facts.probeObstacle` is read
  // without one.
  obstacle({ chosen }, state) {
    if (chosen.probe === false) return undefined;
    return chosen.idProbe ? getProbeAtHand(state, chosen.idProbe).probeObstacle : 'BLOCKS.FLOW.ANSWER_FIRST';
  },
  // The choice of no probe leaves `idProbe` undefined, which is passed on as false.
  next: ({ chosen }) => navigateToCookingTechnique(chosen.idProbe ?? false),
});

export const CookingTechnique = step<'CookingTechnique'>({
  title: 'GUIDED.ASK.MODE',
  progress: progressAt(Screen.CookingTechnique),
  field: 'technique',
  ownsRecord: true,
  choices: ({ facts, params }) =>
    explainedChoicesOf(
      OVEN_WORDS,
      dishesFor(facts, params).map(({ technique }) => technique),
    ),
  // Only an identifier is a string: '7' also becomes `idSelectedProbe`, while true and false leave
  // that undefined.
  next: ({ facts, params: { probe } }) =>
    navigate(Screen.FoodTypeTolviProbe, {
      probe,
      multipleProbe: facts.supportsTwoProbes,
      idSelectedProbe: typeof probe === 'string' ? probe : undefined,
    }),
});

export const OvenFoodType = step<'FoodTypeTolviProbe'>({
  title: 'GUIDED.ASK.FOOD',
  progress: progressAt(Screen.FoodTypeTolviProbe),
  field: 'foodCategory',
  needs: 'technique',
  layout: 'grid',
  // Joins the foods of the dishes that have the chosen technique. A dish with another technique
  // adds an empty list, which `flatMap` drops.
  choices({ chosen, facts, params }) {
    const foods = dishesFor(facts, params).flatMap((dish) => (dish.technique === chosen.technique ? dish.food : []));
    return choicesOf(OVEN_WORDS, foods).map((choice) => ({ ...choice, icon: dishIcon(choice.value) }));
  },
  marksChoice: ({ params }) => !!params.probe,
  asks: () => true,
  next: ({ chosen, params }) =>
    asksDoneness(chosen, params)
      ? navigate(Screen.MeatDonenessTolviProbe, carried(params))
      : propose(chosen, params, true),
});

export const MeatDonenessTolviProbe = step<'MeatDonenessTolviProbe'>({
  title: 'GUIDED.ASK.DONENESS',
  progress: progressAt(Screen.MeatDonenessTolviProbe),
  field: 'cookingLevel',
  needs: 'foodCategory',
  readsAnswer: true,
  // Levels in the entry take precedence. If they're missing or the list is empty, those of the
  // chosen dish are used, and for a dish without levels there are no choices.
  choices({ entry, chosen }) {
    const usual = Object.keys(findOvenDish(chosen.technique, chosen.foodCategory)?.levels ?? {});
    const levels = entry.cookingLevels?.length ? entry.cookingLevels : usual;
    return explainedChoicesOf(OVEN_WORDS, levels).map((choice) => ({ ...choice, picture: undefined }));
  },
  Body: PinkWarning,
  asks: () => true,
  next: ({ chosen, params }) => propose(chosen, params, false),
});
