import { useState } from 'react';
import type { Problems } from '../model/registrationRules';

/**
 * The values and errors of a form. An error is shown after its field has lost the focus or the form was submitted,
 * until it's corrected.
 */
export function useForm<Values extends object>(
  initialValues: Values,
  problemsOf: (values: Values) => Problems<Values>,
) {
  const [values, setValues] = useState(initialValues);
  const [left, setLeft] = useState<ReadonlySet<keyof Values>>(new Set());
  const [isSubmitted, setSubmitted] = useState(false);
  const problems = problemsOf(values);
  const firstProblem = (Object.keys(problems) as (keyof Values)[]).find((name) => problems[name]);

  return {
    values,
    isValid: firstProblem === undefined,
    /** The first invalid field, in the order of the rules. */
    firstProblem,
    setValue: <Name extends keyof Values>(name: Name, value: Values[Name]) =>
      setValues((current) => ({ ...current, [name]: value })),
    leaveField: (name: keyof Values) => setLeft((current) => new Set(current).add(name)),
    shownProblem: (name: keyof Values) => (isSubmitted || left.has(name) ? problems[name] : undefined),
    submit: () => setSubmitted(true),
  };
}
