import type { ComponentType, PropsWithChildren } from 'react';
import type { AppState } from '@/app/core/AppState';
import type { ParamsOf, RouteName } from '@/app/core/Routes';
import type { GuidedChoices, GuidedCookingEntry, GuidedFamily } from '@/services/model/records/guidedCooking';
import type { Answers, GuidedChoice } from '../model/choices';
import type { Progress } from '../model/Progress';

/** What all pages of one flow share. */
export interface GuidedFlow<Facts = unknown> {
  /** Keys: of its name, and of what it's good for. */
  title: string;
  help?: string;
  Header: ComponentType<{ title: string; subtitle?: string; help?: string; onLeftIconPress: () => void }>;
  /** Its entry in the record, and its choices in the order in which they are made. Without one nothing is kept. */
  record?: { family: GuidedFamily; order: readonly (keyof GuidedChoices)[] };
  /** What its steps need to know of the appliance: a flat record. */
  select: (state: AppState) => Facts;
  /** The series as the cooking service names it. */
  series?: (facts: Facts) => string | undefined;
  /** Stands in for a step until what it's made of has come. */
  Gate?: ComponentType<PropsWithChildren>;
}

export interface Moment<Facts, Name extends RouteName> {
  /** The earlier steps' answers, and this one's as it stands. */
  chosen: Answers;
  entry: GuidedCookingEntry;
  facts: Facts;
  params: ParamsOf<Name>;
}

export interface StepBodyProps<Facts, Name extends RouteName> extends Moment<Facts, Name> {
  change: (answers: Answers) => void;
}

/** One question. Whatever was chosen after it is forgotten when it's answered. */
export interface GuidedStep<Facts, Name extends RouteName, M = Moment<Facts, Name>> {
  /** Keys. */
  title: string | ((moment: M) => string);
  description?: string;
  subtitle?: (moment: M) => string | undefined;
  progress: (moment: M) => Progress;

  /** The answer that its cards give; of a body that gives several, the first. */
  field: keyof Answers;
  /** An earlier answer, without which it has nothing to ask. */
  needs?: keyof Answers;
  /** It's made of what the service has said, which it therefore leaves in the record. */
  readsAnswer?: boolean;
  /** The record is emptied when this page leaves the history. */
  ownsRecord?: boolean;

  choices?: (moment: M) => readonly GuidedChoice[] | undefined;
  /** A card of a grid leads on at once; rows wait for the button. */
  layout?: 'rows' | 'grid';
  marksChoice?: (moment: M) => boolean;
  /** Below the cards, or in their place. */
  Body?: ComponentType<StepBodyProps<Facts, Name>>;
  /** Laid over the answers: values to begin with, and those that follow from others. */
  settle?: (moment: M) => Answers;
  /** The key of what keeps it from going on, where that isn't just a missing `field`. */
  obstacle?: (moment: M, state: AppState) => string | undefined;

  /** Whether its answer goes to the cooking service. */
  asks?: (moment: M) => boolean;
  /** Milliseconds between the answer and the next page. */
  waits?: number;
  next: (moment: M) => void;
  back?: (moment: M) => void;
}
