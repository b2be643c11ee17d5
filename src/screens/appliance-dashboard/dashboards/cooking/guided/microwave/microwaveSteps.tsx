/*
 * Defines the microwave's guided questions: food type, food, weight, probe and core temperature,
 * ending at the proposal. Which questions come up depends on the dish, and the small `after`
 * functions decide it for both `next` and `asks`. Probe and core temperature share one screen,
 * told apart by the route parameter `asksTemperature`.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { findMicrowaveDish, microwaveDishes } from '@/services/model/guided/microwaveDishes';
import { choicesOf, cookableWith, SPECIAL_WORDS, type Answers } from '../model/choices';
import { probeGoal } from '../model/probeGoal';
import { probeChoices } from '../step/probeChoices';
import { stepsOf } from '../step/stepsOf';
import { WeightWheel } from '../step/WeightWheel';
import { MICROWAVE_STEPS, microwaveFlow } from './microwaveFlow';
import { MissingProbePopup } from './MissingProbePopup';
import { ProbeGoalWheel } from './ProbeGoalWheel';

const step = stepsOf(microwaveFlow);
const { navigate, setParams } = NavigationService;

const PROPOSAL = 'SuggestedProgramEverydayCookingMW';

const progressAt = (current: number) => () => ({ steps: MICROWAVE_STEPS, current });
const dishOf = ({ subCategory }: Answers) => findMicrowaveDish(subCategory);
/**
 * A dish without a core temperature has no use for the probe question and goes straight to the
 * proposal.
 */
const afterWeight = (chosen: Answers) => (dishOf(chosen)?.core ? 'ProbeSelectionEveryDayCooking' : PROPOSAL);
/**
 * A dish without weights falls through to `afterWeight`, so one with neither weights nor a core
 * temperature leads from the food directly to the proposal.
 */
const afterFood = (chosen: Answers) =>
  dishOf(chosen)?.weights ? 'EverydayCookingWeightSelection' : afterWeight(chosen);

export const EverydayCookingFoodTypeSelection = step<'EverydayCookingFoodTypeSelection'>({
  title: 'GUIDED.ASK.FOOD_TYPE',
  progress: progressAt(0),
  field: 'foodCategory',
  ownsRecord: true,
  // Only dishes this microwave has programs for count, so a food type without any isn't offered.
  choices: ({ facts }) =>
    choicesOf(
      SPECIAL_WORDS,
      cookableWith(microwaveDishes, facts.programs).map(({ cluster }) => cluster),
    ),
  next: () => navigate('EverydayCookingFoodSelection'),
});

export const EverydayCookingFoodSelection = step<'EverydayCookingFoodSelection'>({
  title: 'GUIDED.ASK.FOOD',
  progress: progressAt(1),
  field: 'subCategory',
  needs: 'foodCategory',
  choices({ chosen, facts }) {
    const dishes = cookableWith(microwaveDishes, facts.programs);
    return choicesOf(
      SPECIAL_WORDS,
      dishes.flatMap(({ cluster, food }) => (cluster === chosen.foodCategory ? food : [])),
    );
  },
  // True just when `next` leads to the proposal; both use `afterFood` so that they can't disagree.
  asks: ({ chosen }) => afterFood(chosen) === PROPOSAL,
  next: ({ chosen }) => navigate(afterFood(chosen)),
});

export const EverydayCookingWeightSelection = step<'EverydayCookingWeightSelection'>({
  title: 'GUIDED.ASK.WEIGHT',
  description: 'GUIDED.WEIGHT_HINT',
  progress: progressAt(2),
  field: 'weight',
  needs: 'subCategory',
  // An untouched wheel counts as the smallest weight of the dish.
  settle: ({ chosen }) => ({ weight: chosen.weight ?? dishOf(chosen)?.weights?.min }),
  Body: ({ chosen, change }) => <WeightWheel range={dishOf(chosen)?.weights} chosen={chosen} change={change} />,
  asks: ({ chosen }) => afterWeight(chosen) === PROPOSAL,
  next: ({ chosen }) => navigate(afterWeight(chosen)),
});

/**
 * Changes the present route instead of opening another, which is why the wheel needs its own step
 * back.
 */
const showWheel = () => setParams<'ProbeSelectionEveryDayCooking'>({ asksTemperature: true });

export const ProbeSelectionEveryDayCooking = step<'ProbeSelectionEveryDayCooking'>({
  title: ({ params }) => (params.asksTemperature ? 'GUIDED.ASK.CORE' : 'GUIDED.ASK.PROBE'),
  progress: progressAt(3),
  field: 'probe',
  needs: 'subCategory',
  // While the wheel is shown there are no choices, and `Body` takes over the question.
  choices: ({ params }) => (params.asksTemperature ? undefined : probeChoices()),
  // No answer counts as no probe, and then the temperature is cleared. With the probe, a
  // temperature already set is kept and the wheel's initial one fills a gap.
  settle({ chosen: { probe = false, probeTemperature }, facts }) {
    return { probe, probeTemperature: probe ? (probeTemperature ?? probeGoal(facts.probeSetting).initial) : undefined };
  },
  Body: (props) => (props.params.asksTemperature ? <ProbeGoalWheel {...props} /> : <MissingProbePopup {...props} />),
  // A missing or unfit probe matters only to those who chose it.
  obstacle: ({ chosen, facts }) => (chosen.probe ? facts.probeObstacle : undefined),
  // The exact opposite of the condition in `next` that shows the wheel, so it holds when the step
  // leads to the proposal.
  asks: ({ chosen, params }) => !chosen.probe || !!params.asksTemperature,
  // With the probe this runs twice: first it shows the wheel, then, with the wheel shown, it moves
  // on.
  next: ({ chosen, params }) => (chosen.probe && !params.asksTemperature ? showWheel() : navigate(PROPOSAL)),
});
