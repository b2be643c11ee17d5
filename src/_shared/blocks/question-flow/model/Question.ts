import type { ReactNode } from 'react';
import type { Choice } from '../../choices/model/Choice';

interface QuestionFor<Answers, Id extends keyof Answers> {
  /** The key of its answer. */
  id: Id;
  title: string;
  description?: string;
  /** The choices, of which one can be selected. */
  choices?: readonly Choice<Answers[Id]>[];
  layout?: 'list' | 'tiles';
  /** Renders any other control: a wheel, several choices, a summary. */
  render?: (
    value: Answers[Id] | undefined,
    onChange: (value: Answers[Id]) => void,
    answers: Partial<Answers>,
  ) => ReactNode;
  /** The default answer. */
  initial?: Answers[Id];
  /** Returns why the flow can't continue with these answers; undefined if it can. */
  problemOf?: (answers: Partial<Answers>) => string | undefined;
  /** The question can be skipped. */
  isOptional?: boolean;
  /** The loading state of the question's choices. */
  status?: 'loading' | 'failed';
}

/** A row of a flow's table. Its `id` decides the type of its answer. */
export type Question<Answers> = { [Id in keyof Answers]: QuestionFor<Answers, Id> }[keyof Answers];
