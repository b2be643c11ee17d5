/*
 * Asks the questions of one level and adds each answer to a taste that is sent in full after every
 * step. All questions but the last share one screen and change by a local index. The last replaces
 * that screen and receives the collected taste through the route, since the local state doesn't
 * survive the replacement. From there the result page takes over.
 */
import { useEffect, useState } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { StepHeading } from '@/_shared/blocks/question-flow/StepHeading';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { TasteOptions } from './components/TasteOptions';
import { foodsWithoutWine, likedTexts, questionsFor, spelledLike, withLiked } from './model/survey';

const { actions, selectors } = wineCellarSlice;
/**
 * One shared empty set for when no option is disabled.
 */
const nothing: ReadonlySet<string> = new Set();

/** The taste survey. Each answer is sent immediately, without waiting for the response. */
export function MyTasteSurvey() {
  const dispatch = useAppDispatch();
  const { params } = useKuvRoute<'MyTasteSurvey'>();
  const { status: level, tastingExperience, profilingCompleted } = params;
  const isExpert = level === 'ENROLLMENT_WC.EXPERT';
  const questions = questionsFor(level);
  /** The last question is on a separate page, from which it's not possible to return to the others. */
  const isLastPage = tastingExperience === 2;
  // The last page ignores questionIndex, which is 0 there, and starts at the final question.
  const [place, setPlace] = useState(isLastPage ? questions.length - 1 : (params.questionIndex ?? 0));
  const [taste, setTaste] = useState(params.myPreference);
  // Keyed by question index, so going back shows the earlier choice again.
  const [answers, setAnswers] = useState<Readonly<Record<number, readonly string[]>>>({});
  // Undefined until the survey data is in the store.
  const survey = useAppSelector(selectors.getExpertTaste)?.payload;

  // Only experts need this request, as foodsWithoutWine is applied for them alone.
  useEffect(() => {
    if (isExpert) dispatch(actions.retrieveSurveyExpert());
  }, [dispatch, isExpert]);

  const back = () => setPlace(place - 1);
  const canGoBack = !isLastPage && place > 0;
  // Passes 0 on the first question and on the last page, where there is no earlier question to
  // step to.
  useStepBack(isLastPage ? 0 : place, back);

  const field = questions[place];
  // Covers an index outside the list. It has to stay below the hooks, which must run on each
  // render.
  if (!field) return <LeadHome />;
  const answer = answers[place] ?? [];
  // Until the survey has loaded, nothing is disabled. A non-empty set also switches the
  // description to the one that names the earlier choices.
  const disabled = isExpert && isLastPage && survey ? foodsWithoutWine(survey, taste) : nothing;

  function confirm() {
    // Kept in a variable because setTaste takes effect only on the next render, while sending and
    // navigating need the new taste now.
    const next = withLiked(taste, level, field!, field === 'countries' ? spelledLike(survey, answer) : answer);
    setTaste(next);
    dispatch(actions.sendPreferences(next));
    if (isLastPage)
      return NavigationService.navigate(Screen.MyTasteSuccess, {
        status: 'Finish',
        myPreference: next,
        myLevel: level,
        isFromBlogTutorial: profilingCompleted,
      });
    // With five questions, indexes 0 to 2 move on within this screen, and index 3 goes on to the
    // replacement below.
    if (place < questions.length - 2) return setPlace(place + 1);
    // Replacing instead of pushing takes the earlier questions off the stack. The value 2 is what
    // marks the new screen as the last page.
    NavigationService.replace('MyTasteSurvey', {
      status: level,
      tastingExperience: 2,
      questionIndex: 0,
      myPreference: next,
      profilingCompleted,
    });
  }

  // The key remounts the frame for each question, so none of its inner state carries over.
  return (
    <PageFrame
      key={place}
      title={translate(level)}
      onBack={canGoBack ? back : undefined}
      buttons={{
        buttonPrimary: {
          label: translate(isLastPage ? 'WC.TASTE.FINISH' : 'GLOBALS.GENERAL.NEXT'),
          isDisabled: answer.length === 0,
          disabledReason: translate('WC.TASTE.CHOOSE_FIRST'),
          onPress: confirm,
          testID: 'next',
        },
      }}
    >
      <StepHeading
        place={place}
        count={questions.length}
        title={translate(`WC.TASTE.QUESTION.${field.toUpperCase()}`)}
        description={
          disabled.size > 0
            ? translate('WC.TASTE.SOME_DISHES', {
                choice: likedTexts(taste)
                  .map((text) => translate(text))
                  .join(', '),
              })
            : translate('WC.TASTE.AS_MANY')
        }
      />
      <TasteOptions
        field={field}
        answer={answer}
        disabled={disabled}
        onChange={(chosen) => setAnswers({ ...answers, [place]: chosen })}
      />
    </PageFrame>
  );
}
