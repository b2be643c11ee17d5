import { useEffectEvent, useLayoutEffect, useRef, type ReactNode } from 'react';
import { QuestionFlow } from '@/_shared/blocks/question-flow/QuestionFlow';
import { translate } from '@/app/core/translate';
import type { Answers, LoadQuestion } from '../model/Answers';

interface Finish {
  label: string;
  onPress: () => void;
  isLoading?: boolean;
  disabledReason?: string;
}

interface SuggestionFlowProps {
  title: string;
  /** The questions. All of them are asked. */
  questions: readonly LoadQuestion[];
  onRetryQuestions?: () => void;
  /** Called with all answers, and again when another appliance's page has covered this one. */
  onAsk: (answers: Partial<Answers>) => void;
  status: LoadQuestion['status'];
  finish: Finish;
  /** The result page. */
  children: ReactNode;
}

/** A few questions, followed by the suggested program. */
export function SuggestionFlow(props: SuggestionFlowProps) {
  const { title, questions, onRetryQuestions, onAsk, status, finish, children } = props;
  const asked = useRef<Partial<Answers>>(undefined);
  const ask = (answers: Partial<Answers>) => {
    asked.current = answers;
    onAsk(answers);
  };
  // The store holds one suggestion, which may be the other appliance's by now.
  const askAgain = useEffectEvent(() => {
    if (asked.current) onAsk(asked.current);
  });
  useLayoutEffect(() => askAgain(), []);

  const outcome: LoadQuestion = {
    id: 'outcome',
    title: translate('SUGGESTION.TITLE'),
    isOptional: true,
    problemOf: () => finish.disabledReason,
    status,
    render: () => children,
  };
  return (
    <QuestionFlow<Answers>
      title={title}
      questions={[...questions, outcome]}
      onAnswered={(id, answers) => id === questions.at(-1)?.id && ask(answers)}
      onRetry={(id, answers) => (id === outcome.id ? ask(answers) : onRetryQuestions?.())}
      finishLabel={finish.label}
      isSaving={finish.isLoading}
      onFinish={finish.onPress}
    />
  );
}
