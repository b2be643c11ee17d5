import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { NotSavedNote } from '../draft-page/NotSavedNote';
import { useLeaveGuard } from '../draft-page/useLeaveGuard';
import { placeOf, stepsOf, withAnswer, type Question } from './model/questions';
import { QuestionBody } from './QuestionBody';
import { StepHeading } from './StepHeading';

interface QuestionFlowProps<Answers> {
  /** Of the whole flow, in the bar above the questions. */
  title: string;
  /** In their order. The table may change while the flow runs, as when choices arrive. */
  questions: readonly Question<Answers>[];
  initialAnswers?: Partial<Answers>;
  /** Of the last question's button. */
  finishLabel: string;
  /** Gets the answers to the questions that were asked, and no others. */
  onFinish: (answers: Partial<Answers>) => void;
  /** After each question but the last, with the answers so far: the moment to ask the cloud for what comes next. */
  onAnswered?: (id: keyof Answers, answers: Partial<Answers>) => void;
  /** For a question whose `status` says that it has failed, with the answers before it. */
  onRetry?: (id: keyof Answers, before: Partial<Answers>) => void;
  isSaving?: boolean;
  hasFailed?: boolean;
}

/** A page that asks one question after the other. Going back, in whatever way, leads to the one before. */
export function QuestionFlow<Answers>(props: QuestionFlowProps<Answers>) {
  const { questions, initialAnswers = {}, finishLabel, onFinish, onAnswered, onRetry, isSaving, hasFailed } = props;
  const [given, setGiven] = useState<Partial<Answers>>(initialAnswers);
  const [passed, setPassed] = useState<keyof Answers>();
  /** Finished or closed: going back now leaves the flow. */
  const isOver = useRef(false);

  const steps = stepsOf(questions, given);
  const place = placeOf(steps, passed);
  const back = () => {
    isOver.current = false;
    setPassed(steps[place - 2]?.question.id);
  };
  useLeaveGuard(place > 0, ({ isBack, leave }) => (isBack && !isOver.current ? back() : leave()));
  // Whoever returns from the result, or couldn't save, goes on where they were.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) isOver.current = false;
  }, [isFocused]);
  useEffect(() => {
    if (hasFailed) isOver.current = false;
  }, [hasFailed]);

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
    <PageFrame
      key={String(question.id)}
      title={props.title}
      onBack={place > 0 ? back : undefined}
      action={
        place > 0
          ? {
              iconMonochromeName: 'icon.common.close',
              accessibilityLabel: translate('DS.ACCESSIBILITY.CLOSE'),
              onPress: close,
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
      {hasFailed && !following && <NotSavedNote />}
      {question.status ? (
        <PageStatus status={question.status} onRetry={onRetry && (() => onRetry(question.id, before))} />
      ) : (
        <QuestionBody<Answers, keyof Answers>
          question={question}
          before={before}
          value={answers[question.id]}
          onChange={(answer) => setGiven((known) => withAnswer(questions, known, question.id, answer))}
        />
      )}
    </PageFrame>
  );
}
