/*
 * Shows the controls for one question: a single choice, the question's own `render`, or both, with
 * the choice first. It holds no state, so the parent must pass back as `value` what it got from
 * `onChange`.
 */
import { OneChoice } from '../choices/OneChoice';
import type { Question } from './model/questions';

interface QuestionBodyProps<Answers, Id extends keyof Answers> {
  question: Question<Answers, Id>;
  before: Partial<Answers>;
  value: Answers[Id] | undefined;
  onChange: (value: Answers[Id]) => void;
}

/** The controls with which one question is answered. */
export function QuestionBody<Answers, Id extends keyof Answers>({
  question,
  before,
  value,
  onChange,
}: QuestionBodyProps<Answers, Id>) {
  // The choices are computed from `before` on each render, so they follow a change in those
  // answers.
  const choices = question.choices?.(before);
  return (
    <>
      {choices && (
        <OneChoice
          choices={choices}
          layout={question.layout}
          value={value}
          onChange={onChange}
          accessibilityLabel={question.title}
        />
      )}
      {question.render?.(value, onChange, before)}
    </>
  );
}
