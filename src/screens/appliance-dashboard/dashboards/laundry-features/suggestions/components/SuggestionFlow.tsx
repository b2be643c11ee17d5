import type { ReactNode } from 'react';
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
  /** Called with all answers. */
  onAsk: (answers: Partial<Answers>) => void;
  status: LoadQuestion['status'];
  finish: Finish;
  /** The result page. */
  children: ReactNode;
}

/** A few questions, followed by the suggested program. */
export function SuggestionFlow(props: SuggestionFlowProps) {
  const { title, questions, onRetryQuestions, onAsk, status, finish, children } = props;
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
      onAnswered={(id, answers) => id === questions.at(-1)?.id && onAsk(answers)}
      onRetry={(id, answers) => (id === outcome.id ? onAsk(answers) : onRetryQuestions?.())}
      finishLabel={finish.label}
      isSaving={finish.isLoading}
      onFinish={finish.onPress}
    />
  );
}
