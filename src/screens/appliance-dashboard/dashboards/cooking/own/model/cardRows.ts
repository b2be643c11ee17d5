/*
 * Turns a step into the rows of its card, whether it has the editor's field names or the oven's.
 * The rows come in a fixed order, and one that shouldn't be shown is marked with hide instead of
 * being left out. Values that may be in several fields go through firstSet, and a program is found
 * by its name or else by its code. The conversion of stored recipes to drafts uses these same two
 * lookups.
 */
import { getTranslatedText, translate } from '@/app/core/translate';
import { numberOf, temperatureText } from '@/app/core/units';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { RefContent } from './RefContent';

/**
 * The editor works with numbers, while functions for the oven hold their readings as strings.
 */
type Reading = string | number | null;

/** A step with the editor's field names, or with those of the oven. */
export interface ShownStep {
  cookingProgram?: string;
  prCode?: Reading;
  temperature?: Reading;
  tempSel?: Reading;
  duration?: Reading;
  prTime?: Reading;
  temperatureTargetProbe?: Reading;
  tempSelProbe?: Reading;
  tempSelEmployedProbe1?: Reading;
  preheatStatus?: Reading;
  power?: Reading;
  probeTemperature?: Reading;
  temperatureFreezer?: Reading;
  temperatureTarNix?: Reading;
  note?: string;
}

export interface CardFacts {
  item: ShownStep;
  /** Counted from 1. */
  stepIndex?: number;
  hidePower?: boolean;
  hideProgram?: boolean;
  hideTemperature?: boolean;
  hideDuration?: boolean;
  hideNote?: boolean;
  isIH?: boolean;
  /** Shows the temperature beside the program. */
  whiteCard?: boolean;
  /**
   * Replaces the duration row with the probe's row, since such a step ends by its core
   * temperature.
   */
  isProbeSelected?: boolean;
  applianceCommands?: ApplianceCommands;
}

export interface CardRow {
  type: RefContent | 'PROBE';
  hide?: boolean;
  /**
   * False occurs only in the preheat row, when preheating is off or not set.
   */
  val?: string | number | false;
  /** The core temperature at which a hob's step ends. */
  withProbe?: number;
}

/** The first reading that is set. 0 means "not set". */
export const firstSet = (...readings: (Reading | undefined)[]) =>
  readings.map((reading) => numberOf(reading ?? undefined)).find(Boolean);

/**
 * A name wins over a code. Codes are compared as strings, so 9 and '9' find the same program, and
 * an unknown code gives undefined.
 */
export function programNameOf({ cookingProgram, prCode }: ShownStep, commands: ApplianceCommands | undefined) {
  if (cookingProgram) return cookingProgram.trim();
  const programs = commands?.startProgram ?? {};
  const hasCode = (name: string) => String(programs[name]?.parameters?.prCode?.fixedValue) === String(prCode);
  // Without this check, a missing code would become 'undefined' and match a program that has no
  // code either.
  return prCode ? Object.keys(programs).find(hasCode) : undefined;
}

/**
 * The program's name is also its translation key. A temperature of 0 adds nothing to the label.
 */
function programLabel({ item, whiteCard, applianceCommands }: CardFacts) {
  const name = programNameOf(item, applianceCommands);
  const degrees = whiteCard && firstSet(item.temperature, item.tempSel);
  return name && (degrees ? `${translate(name)}, ${temperatureText(degrees)}` : translate(name));
}

/**
 * Preheating belongs to an oven's first step, so its row is also hidden when stepIndex is missing.
 */
export function cardRows(facts: CardFacts): CardRow[] {
  const { item, isProbeSelected } = facts;
  const core = firstSet(item.temperatureTargetProbe, item.tempSelProbe, item.tempSelEmployedProbe1);
  // The editor's field comes first, but an unset one doesn't block the others: temperature 0 with
  // tempSel '190' gives 190.
  const degrees = firstSet(item.temperature, item.tempSel, item.temperatureFreezer, item.temperatureTarNix);
  return [
    { type: 'POWER', hide: facts.hidePower, val: firstSet(item.power), withProbe: firstSet(item.probeTemperature) },
    { type: 'PREHEAT', hide: facts.isIH || facts.stepIndex !== 1, val: firstSet(item.preheatStatus) ?? false },
    { type: 'PROGRAM', hide: facts.hideProgram, val: programLabel(facts) },
    { type: 'TEMPERATURE', hide: facts.hideTemperature, val: degrees },
    { type: 'DURATION', hide: facts.hideDuration || isProbeSelected, val: firstSet(item.duration, item.prTime) },
    { type: 'PROBE', hide: !isProbeSelected, val: core },
    { type: 'NOTE', hide: facts.hideNote, val: getTranslatedText(item.note ?? '') },
  ];
}
