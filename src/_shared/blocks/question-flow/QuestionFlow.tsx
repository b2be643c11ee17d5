import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { ChangeAnswer } from '@/app/frame/sendChange';
import { OneChoice } from '../choices/OneChoice';
import { NotSavedNote } from '../draft-page/NotSavedNote';
import { useBackSteps, useLeaveGuard } from '../draft-page/useLeaveGuard';
import { useLeaveQuestion } from '../draft-page/useLeaveQuestion';
import type { Question } from './model/Question';
import { StepHeading } from './StepHeading';

interface QuestionFlowProps<Answers> {
  /** The title of the whole flow, shown in the header. */
  title: string;
  /** The questions in order. The table may change while the flow runs, for example when choices have been loaded. */
  questions: readonly Question<Answers>[];
  initialAnswers?: Partial<Answers>;
  /** The label of the last question's button. */
  finishLabel: string;
  onFinish: (answers: Partial<Answers>) => void;
  /** Called after each question but the last, with the answers: to request data for the next questions. */
  onAnswered?: (id: keyof Answers, answers: Partial<Answers>) => void;
  /** Called to retry a question whose `status` is "failed". */
  onRetry?: (id: keyof Answers, answers: Partial<Answers>) => void;
  /** These two are what `useChange` returns. */
  isSaving?: boolean;
  outcome?: ChangeAnswer;
  /** The answers become a record, so "Close" and the first question's "Back" ask, too, before they are lost. */
  savesAnswers?: boolean;
}

const isEmpty = (answer: unknown) =>
  answer === undefined || answer === '' || (Array.isArray(answer) && answer.length === 0);

/**
 * A page that asks one question after the other. Any way of going back returns to the previous question, and any other
 * way out asks first.
 */
export function QuestionFlow<Answers>(props: QuestionFlowProps<Answers>) {
  const { questions, initialAnswers = {}, finishLabel, onFinish, onAnswered, onRetry } = props;
  const { isSaving, outcome, savesAnswers } = props;
  const [start] = useState<Partial<Answers>>(initialAnswers);
  const [given, setGiven] = useState(start);
  const [reached, setReached] = useState(0);
  /** True when the flow is finished or closed: going back then leaves the page. */
  const isOver = useRef(false);

  const answers = Object.fromEntries(
    questions.map(({ id, initial }) => [id, given[id] ?? initial]),
  ) as Partial<Answers>;
  const isAnswered = ({ id, isOptional, problemOf }: Question<Answers>) =>
    !problemOf?.(answers) && (isOptional || !isEmpty(answers[id]));
  // An earlier question that has lost its default answer is asked again.
  const open = questions.findIndex((question, index) => index === reached || !isAnswered(question));
  const place = open < 0 ? questions.length - 1 : open;
  const back = () => {
    isOver.current = false;
    setReached(place - 1);
  };
  const { ask, question: leaveQuestion } = useLeaveQuestion();
  const hasAnswered = given !== start;
  const isToBeSaved = !!savesAnswers && hasAnswered;
  useBackSteps(place);
  useLeaveGuard(hasAnswered && (place > 0 || isToBeSaved), ask, {
    back: place > 0 ? back : undefined,
    isOver: () => isOver.current,
  });
  // When the person returns from the result, saving has failed, or a start was cancelled, the flow continues at the same
  // question. A start that goes through has left the page before it's drawn again.
  const isFocused = useIsFocused();
  const returned = useEffectEvent(() => {
    if (!isSaving) isOver.current = false;
  });
  useEffect(() => {
    if (isFocused) returned();
  }, [isFocused]);
  const hasStopped = !isSaving && !outcome;
  useEffect(() => {
    if (hasStopped) isOver.current = false;
  }, [hasStopped]);

  const question = questions[place];
  if (!question) return null;
  const isLast = place === questions.length - 1;

  const answer = (value: Answers[keyof Answers]) => setGiven((known) => ({ ...known, [question.id]: value }));
  const goOn = () => {
    isOver.current = isLast;
    if (isLast) return onFinish(answers);
    setReached(place + 1);
    onAnswered?.(question.id, answers);
  };
  const close = () => {
    isOver.current = true;
    NavigationService.goBack();
  };

  return (
    <>
      <PageFrame
        key={String(question.id)}
        title={props.title}
        onBack={place > 0 ? back : undefined}
        action={
          place > 0
            ? {
                iconMonochromeName: 'icon.common.close',
                accessibilityLabel: translate('DS.ACCESSIBILITY.CLOSE'),
                onPress: () => (isToBeSaved ? ask(close) : close()),
              }
            : undefined
        }
        buttons={{
          buttonPrimary: question.status
            ? undefined
            : {
                label: isLast ? finishLabel : translate('GLOBALS.GENERAL.NEXT'),
                isDisabled: !isAnswered(question),
                disabledReason: question.problemOf?.(answers) ?? translate('BLOCKS.FLOW.ANSWER_FIRST'),
                isLoading: isSaving,
                onPress: goOn,
                testID: 'next',
              },
        }}
      >
        <StepHeading place={place} count={questions.length} title={question.title} description={question.description} />
        {isLast && <NotSavedNote outcome={outcome} />}
        {question.status ? (
          <PageStatus status={question.status} onRetry={onRetry && (() => onRetry(question.id, answers))} />
        ) : (
          <>
            {question.choices && (
              <OneChoice
                choices={question.choices}
                layout={question.layout}
                value={answers[question.id]}
                onChange={answer}
                accessibilityLabel={question.title}
              />
            )}
            {question.render?.(answers[question.id], answer, answers)}
          </>
        )}
      </PageFrame>
      {leaveQuestion}
    </>
  );
}
