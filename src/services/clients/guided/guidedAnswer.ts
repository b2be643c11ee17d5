/*
 * Turns the choices made so far into a cooking proposal. The request's appliance type selects one
 * of four functions, which looks up the dish and calculates the settings from its data. When no
 * dish fits the choices, the answer is an empty object and not an error, so callers have to expect
 * every field to be missing.
 */
import { doneAt } from '../../model/guided/Doneness';
import { findHobDish, type HobDish } from '../../model/guided/hobDishes';
import { findMicrowaveDish } from '../../model/guided/microwaveDishes';
import { findOvenDish, ovenDishCard } from '../../model/guided/ovenDishes';
import { findProbeDish, TURNING_MODES } from '../../model/guided/probeDishes';
import { withTimeInHand } from '../../model/guided/timeInHand';
import type {
  GuidedChoices,
  GuidedCookingAnswer,
  GuidedCookingRequest,
  GuidedFamily,
} from '../../model/records/guidedCooking';

/**
 * How many degrees before the final temperature the food is turned: a core of 60 gives a first
 * temperature of 40.
 */
const TURNED_BEFORE = 20;
const MOST_POWER = 9;

/** Without a probe there's neither a core temperature nor a choice of doneness. */
function oven({ technique, foodCategory, probe, cookingLevel }: GuidedChoices): GuidedCookingAnswer {
  const dish = findOvenDish(technique, foodCategory);
  if (!dish) return {};
  const { core, minutes } = doneAt(dish, cookingLevel);
  // canProbeBeUsed depends on the dish alone, so it is also reported while no probe is chosen. The
  // levels and the core temperature follow only once probe is set.
  return {
    cookingLevels: probe ? Object.keys(dish.levels ?? {}) : undefined,
    suggestedCycle: {
      prName: dish.program,
      temperature: dish.temperature,
      programTime: minutes,
      canProbeBeUsed: !!core,
      probeTemperature: probe ? core : undefined,
      suggestions: {
        suggestionLevel: dish.shelf,
        suggestion: `${ovenDishCard(dish).title}_TIP`,
        suggestionAccessory: `GUIDED.ACCESSORY.${dish.accessory}`,
      },
    },
  };
}

function microwave({ subCategory, weight, probe }: GuidedChoices): GuidedCookingAnswer {
  const dish = findMicrowaveDish(subCategory);
  if (!dish) return {};
  const { weights, temperature } = dish;
  // Without a weight the smallest one counts. A dish with 5 minutes and 4 more per 100 g takes 5 +
  // 3 × 4 = 17 minutes at 300 g; one without weights keeps its fixed time.
  const minutes = dish.minutes + (weights ? ((weight ?? weights.min) / 100) * weights.minutesPer100 : 0);
  // Programs with a temperature get whole minutes, the others half minutes: 7.3 becomes 7 or 7.5.
  const rounded = temperature ? Math.round(minutes) : Math.round(minutes * 2) / 2;
  return {
    suggestedCycle: {
      prName: dish.program,
      temperature,
      power: dish.power,
      preheating: !!temperature,
      programTime: probe && dish.core ? Math.min(90, withTimeInHand(rounded, 5)) : rounded,
      noRange: !weights,
      canProbeBeUsed: !!dish.core,
      suggestions: {
        suggestionLevel: dish.shelf,
        suggestion: `GUIDED.MW.${dish.food}_TIP`,
        suggestionAccessory: `GUIDED.ACCESSORY.${dish.accessory}`,
      },
    },
  };
}

/**
 * A core temperature takes precedence over the coil's sensor, whose temperature and algorithm are
 * then left out. If the dish has no core temperature, the sensor still applies even when a probe
 * is chosen.
 */
function hobPhases(dish: HobDish, { probe, sensorInCoil, cookingLevel, coilType }: GuidedChoices) {
  const { core, minutes } = doneAt(dish, cookingLevel);
  const sensor = sensorInCoil ? dish.sensor : undefined;
  const target = probe ? core : undefined;
  // A minicoil runs one level higher, but never above the maximum: 6 becomes 7, and 9 stays 9.
  const levelOf = (power: number) => Math.min(MOST_POWER, coilType === 'minicoil' ? power + 1 : power);
  return {
    prPhase1_Power: levelOf(dish.heating[0]),
    prPhase1_Time: dish.heating[1],
    prPhase1_Temp: target ? 0 : (sensor?.temperature ?? 0),
    prPhase2_Power: levelOf(dish.power),
    prPhase2_Time: target ? withTimeInHand(minutes) : minutes,
    prPhase2_Temp: target ?? sensor?.temperature ?? 0,
    // The sensor would hold the pan at the core's temperature.
    sensorAlgoId: target ? 0 : (sensor?.algorithm ?? 0),
  };
}

/**
 * Lists the values that the user may choose. A need outweighs the rest and leaves only true;
 * without need or possibility only false remains.
 */
const allowed = (isPossible: boolean, isNeeded = false) => (isNeeded ? [true] : isPossible ? [true, false] : [false]);

/** The proposal of a hob is only returned when the request names a cooking zone. */
function hob(choices: GuidedChoices): GuidedCookingAnswer {
  const dish = findHobDish(choices.subCategory, choices.cookingMode);
  if (!dish) return {};
  return {
    cookingLevels: Object.keys(dish.levels ?? {}),
    probe: allowed(!!dish.core, dish.needsProbe),
    sensorInCoil: allowed(!!dish.sensor, dish.sensor?.isNeeded),
    suggestedCycle: choices.coilType
      ? {
          programName: 'PROGRAMS.IH.IOT_SPECIAL_GUIDED',
          parameters: hobPhases(dish, choices),
          suggestion: `GUIDED.IH.${dish.food}_TIP`,
          info: `GUIDED.IH.${dish.mode}_INFO`,
        }
      : undefined,
  };
}

function standAloneProbe({ subCategory, cookingMode = '', cookingLevel = '' }: GuidedChoices): GuidedCookingAnswer {
  const core = findProbeDish(subCategory)?.core;
  // The core is either one temperature or a table by cooking level. With a table, a missing or
  // unknown level finds nothing and leads to the empty answer.
  const temperature = typeof core === 'object' ? core[cookingLevel] : core;
  if (!temperature) return {};
  const firstTemperature = TURNING_MODES.includes(cookingMode) ? temperature - TURNED_BEFORE : undefined;
  return { suggestedCycle: { temperature, firstTemperature } };
}

/**
 * The Record type makes the compiler demand a function for each family, so the lookup in
 * guidedAnswer needs no fallback.
 */
const byFamily: Record<GuidedFamily, (choices: GuidedChoices) => GuidedCookingAnswer> = {
  OV: oven,
  MW: microwave,
  IH: hob,
  SP: standAloneProbe,
};

/** The cooking service's response to these choices, for the demo and the local cloud. */
export const guidedAnswer = (request: GuidedCookingRequest) => byFamily[request.applianceType](request);
