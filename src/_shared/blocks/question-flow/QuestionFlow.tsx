import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { ChangeAnswer } from '@/app/frame/sendChange';
import { NotSavedNote } from '../draft-page/NotSavedNote';
import { useBackSteps, useLeaveGuard } from '../draft-page/useLeaveGuard';
import { useLeaveQuestion } from '../draft-page/useLeaveQuestion';
import { placeOf, stepsOf, type Question } from './model/questions';
import { QuestionBody } from './QuestionBody';
import { StepHeading } from './StepHeading';

interface QuestionFlowProps<Answers> {
  /** The title of the whole flow, shown in the header. */
  title: string;
  /** The questions in order. The table may change while the flow runs, for example when choices have been loaded. */
  questions: readonly Question<Answers>[];
  initialAnswers?: Partial<Answers>;
  /** The label of the last question's button. */
  finishLabel: string;
  /** Called with the answers to the questions that were asked, and no others. */
  onFinish: (answers: Partial<Answers>) => void;
  /** Called after each question but the last, with the answers so far: to request data for the next questions. */
  onAnswered?: (id: keyof Answers, answers: Partial<Answers>) => void;
  /** Called to retry a question whose `status` is "failed", with the answers before it. */
  onRetry?: (id: keyof Answers, before: Partial<Answers>) => void;
  /** These two are what `useChange` returns. */
  isSaving?: boolean;
  outcome?: ChangeAnswer;
  /** The answers become a record, so "Close" and the first question's "Back" ask, too, before they are lost. */
  savesAnswers?: boolean;
}

/**
 * A page that asks one question after the other. Any way of going back returns to the previous question, and any other
 * way out asks first.
 */
export function QuestionFlow<Answers>(props: QuestionFlowProps<Answers>) {
  const { questions, initialAnswers = {}, finishLabel, onFinish, onAnswered, onRetry } = props;
  const { isSaving, outcome, savesAnswers } = props;
  const [start] = useState<Partial<Answers>>(initialAnswers);
  const [given, setGiven] = useState(start);
  const [passed, setPassed] = useState<keyof Answers>();
  /** True when the flow is finished or closed: going back then leaves the page. */
  const isOver = useRef(false);

  const steps = stepsOf(questions, given);
  const place = placeOf(steps, passed);
  const back = () => {
    isOver.current = false;
    setPassed(steps[place - 2]?.question.id);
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

  const step = steps[place];
  if (!step) return null;
  const { question, before, answers, isAnswered, problem } = step;
  const following = steps[place + 1];

  const goOn = () => {
    isOver.current = !following;
    if (!following) return onFinish(answers);
    setPassed(question.id);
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
                label: following ? translate('GLOBALS.GENERAL.NEXT') : finishLabel,
                isDisabled: !isAnswered,
                disabledReason: problem ?? translate('BLOCKS.FLOW.ANSWER_FIRST'),
                isLoading: isSaving,
                onPress: goOn,
                testID: 'next',
              },
        }}
      >
        <StepHeading place={place} count={steps.length} title={question.title} description={question.description} />
        {!following && <NotSavedNote outcome={outcome} />}
        {question.status ? (
          <PageStatus status={question.status} onRetry={onRetry && (() => onRetry(question.id, before))} />
        ) : (
          <QuestionBody<Answers, keyof Answers>
            question={question}
            before={before}
            value={answers[question.id]}
            onChange={(answer) => setGiven((known) => ({ ...known, [question.id]: answer }))}
          />
        )}
      </PageFrame>
      {leaveQuestion}
    </>
  );
}
