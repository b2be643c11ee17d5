import type { ComponentType, PropsWithChildren } from 'react';
import type { AppState } from '@/app/core/AppState';
import type { ParamsOf, RouteName } from '@/app/core/Routes';
import type {
  GuidedChoices,
  GuidedCookingEntry,
  GuidedCookingRequest,
  GuidedFamily,
} from '@/services/model/records/guidedCooking';
import type { Answers, GuidedChoice } from '../model/choices';
import type { Progress } from '../model/Progress';

/** What all pages of one flow share. */
export interface GuidedFlow<Facts = unknown> {
  /** The text keys of its name, and of the explanation behind the question mark. */
  title: string;
  help?: string;
  Header: ComponentType<{ title: string; subtitle?: string; help?: string; onLeftIconPress: () => void }>;
  /** Where its choices are stored, and the order in which they are made. Without it nothing is stored. */
  record?: { family: GuidedFamily; order: readonly (keyof GuidedChoices)[] };
  /** Selects the appliance's data that the steps need. It has to be a flat record, as it's compared shallowly. */
  select: (state: AppState) => Facts;
  /** What the cooking service is told besides the stored choices. `params` are those of the page that asks. */
  asks?: (facts: Facts, params: { probe?: unknown }) => Partial<GuidedCookingRequest>;
  /** Rendered around each step. It shows a loading state until the data for the steps is available. */
  Gate?: ComponentType<PropsWithChildren>;
}

export interface Moment<Facts, Name extends RouteName> {
  /** The answers of the earlier steps, and the current one of this step. */
  chosen: Answers;
  entry: GuidedCookingEntry;
  facts: Facts;
  params: ParamsOf<Name>;
}

export interface StepBodyProps<Facts, Name extends RouteName> extends Moment<Facts, Name> {
  change: (answers: Answers) => void;
}

/** One question. Answering it clears all choices that were made after it. */
export interface GuidedStep<Facts, Name extends RouteName, M = Moment<Facts, Name>> {
  /** Text keys. */
  title: string | ((moment: M) => string);
  description?: string;
  subtitle?: (moment: M) => string | undefined;
  progress: (moment: M) => Progress;

  /** The answer that the cards set. If `Body` sets several, the first of them. */
  field: keyof Answers;
  /** An earlier answer that this step requires. */
  needs?: keyof Answers;
  /** Its choices come from the service's last response, so that response isn't cleared from the record. */
  readsAnswer?: boolean;
  /** Clears the record when this page is removed from the history. */
  ownsRecord?: boolean;

  choices?: (moment: M) => readonly GuidedChoice[] | undefined;
  /** In a grid, pressing a card opens the next page at once; with rows, the button does. */
  layout?: 'rows' | 'grid';
  marksChoice?: (moment: M) => boolean;
  /** Rendered below the cards, or instead of them. */
  Body?: ComponentType<StepBodyProps<Facts, Name>>;
  /** Values merged into the answers: defaults, and values that depend on other answers. */
  settle?: (moment: M) => Answers;
  /** The text key of why the next page can't be opened yet, where the reason isn't just a missing `field`. */
  obstacle?: (moment: M, state: AppState) => string | undefined;

  /** Whether the answer is sent to the cooking service. */
  asks?: (moment: M) => boolean;
  /** The delay before the next page opens, in milliseconds. */
  waits?: number;
  next: (moment: M) => void;
}
