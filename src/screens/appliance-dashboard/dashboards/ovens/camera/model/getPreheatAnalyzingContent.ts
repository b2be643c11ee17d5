/*
 * Chooses the texts, button and picture for a step of the recognition from the phase of the
 * preheating. The two known phases have their own entries in a table, and every other phase gets
 * the content of the analysis.
 */
import { packagedAddress } from '@/media/pictures/model/contentPicture';

export const PreheatPhase = { IN_PROGRESS: 1, ENDED: 2 } as const;

export interface StepContent {
  /** All are text keys. */
  header: string;
  title: string;
  subtitle?: string;
  /** Promises a notification. */
  disclaimer?: string;
  button?: string;
  picture: string;
}

const STEPS = 'OV.TOLVITASTE.STEPS';

/**
 * The undefined in the type makes callers handle a phase without an entry.
 */
const preheating: Record<number, StepContent | undefined> = {
  [PreheatPhase.IN_PROGRESS]: {
    header: `${STEPS}.PREHEATING_PROGRESS`,
    title: `${STEPS}.WAIT_PREHEAT`,
    subtitle: `${STEPS}.WAIT_PREHEAT_SUBTITLE`,
    disclaimer: `${STEPS}.WAIT_PREHEAT_DISCLAIMER`,
    button: 'GLOBALS.GENERAL.GO_TO_DASHBOARD',
    picture: packagedAddress('recognition-preheat'),
  },
  [PreheatPhase.ENDED]: {
    header: `${STEPS}.PREHEATING_ENDED`,
    title: `${STEPS}.FOOD_IN_OVEN`,
    subtitle: `${STEPS}.FOOD_IN_OVEN_SUBTITLE`,
    button: 'GLOBALS.GENERAL.OK_NEXT',
    picture: packagedAddress('recognition-put-in'),
  },
};

/**
 * Has no button, so this step offers no text for an action of the user.
 */
const analysis: StepContent = {
  header: `${STEPS}.FOOD_ANALYSIS`,
  title: `${STEPS}.ANALYZING_FOOD`,
  subtitle: `${STEPS}.ANALYZING_FOOD_SUBTITLE`,
  picture: packagedAddress('recognition-analysis'),
};

/**
 * A missing phase becomes 0, which has no entry, and so leads to the analysis.
 */
export const getPreheatAnalyzingContent = (phase = 0) => preheating[phase] ?? analysis;
