/*
 * Runs one question flow for washers, dryers and dishwashers; the appliance's type decides which
 * cluster is requested, which questions appear and which actions carry the answers. The cluster in
 * the store supplies the choices, and the advice comes back through `guidedWashingSlice` to be
 * resolved to a program with a start button. The guided state is shared between pages, so it's set
 * anew for requests and reset on leaving.
 */
import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import {
  contentsOf,
  furtherQuestions,
  getCurrentApplianceGuidedWashCluster,
} from '@/appliances/state/guidedWashCluster';
import { guidedWashingSlice } from '@/appliances/state/guidedWashingSlice';
import { getQuickActionDrawerDescriptions } from '../../laundry/model/getQuickActionDrawerDescriptions';
import { useLaundryType } from '../useLaundryType';
import { CareLabelReminder } from './components/CareLabelReminder';
import { choicesOf, severalOf } from './components/choices';
import { SuggestedProgram } from './components/SuggestedProgram';
import { SuggestionFlow } from './components/SuggestionFlow';
import type { Answers, LoadQuestion } from './model/Answers';
import { startOf } from './components/startOf';
import { useAsking } from './useAsking';
import { useSuggestion } from './useSuggestion';

const { actions, selectors } = guidedWashingSlice;

/** The list of texts of each further question. Those that the appliance's cluster doesn't have aren't asked. */
const textsOf = { clothColor: 'COLOUR', dirtyLevel: 'DIRT', dryLevel: 'DRYNESS', load: 'LOAD' } as const;

/** Suggests a program by a few questions: for washing, drying or dishes. */
export function GuidedWashingScreen() {
  const dispatch = useAppDispatch();
  const type = useLaundryType();
  const isForDishes = type === 'DW';
  const dries = type === 'TD';
  // Dishwashers get `WASH` too, as only 'TD' counts as drying.
  const washingType = dries ? WashingTypes.DRY : WashingTypes.WASH;
  const cluster = useAppSelector(getCurrentApplianceGuidedWashCluster);
  const advice = useAppSelector((state) => selectors.getGuidedWashing(state).suggestedProgram);
  const contents = contentsOf(cluster);
  const { ask, status: questionsStatus } = useAsking('questions', !!contents);
  const { status } = useAsking('suggestion', !!advice);
  const suggestion = useSuggestion(
    isForDishes ? 'dishes' : 'laundry',
    advice,
    isForDishes ? { fromDWGuidedWashing: true } : undefined,
  );

  // Memoised because the effect below depends on it: a new function at each render would reset the
  // state and request the cluster over and over. The type goes first, so that it's in the store
  // when the cluster is requested.
  const askForQuestions = useCallback(
    () =>
      ask(
        actions.setGuidedWashingType(washingType),
        dries ? actions.retrieveGuidedDryingCluster(undefined) : actions.retrieveGuidedWashingCluster(undefined),
      ),
    [ask, dries, washingType],
  );
  // The cleanup runs on unmount, and also when `askForQuestions` changes, for example as the type
  // turns from washer to dryer. The old state is then reset before the new questions are
  // requested.
  useEffect(() => {
    askForQuestions();
    return () => void dispatch(actions.resetGuidedWashing());
  }, [askForQuestions, dispatch]);

  // For dishes the request itself carries `dirtyLevel` and `load`, and only the choices are
  // stored. For laundry the request has no payload, so the type and the answers must be in the
  // store before it's dispatched.
  function askForProgram({ selectedChoices, clothColor, dirtyLevel, dryLevel, load }: Partial<Answers>) {
    const requests = isForDishes
      ? [
          actions.setGuidedWashingChoicesDW({ selectedChoices }),
          actions.retrieveGuidedSuggestedProgramDW({ dirtyLevel, load }),
        ]
      : [
          // The page of another appliance may have set its own.
          actions.setGuidedWashingType(washingType),
          actions.setGuidedWashingChoices({ selectedChoices, clothColor, dirtyLevel, dryLevel }),
          actions.retrieveGuidedWashingSuggestedProgram(),
        ];
    // The reset comes first, so that `advice` is empty while the new request runs and an earlier
    // program isn't shown as its result.
    ask(actions.resetSuggestedProgram(), ...requests);
  }

  const list = isForDishes ? 'DISHES' : 'FABRIC';
  // The first question carries a status, as its choices are loaded. The further ones come from the
  // same cluster and drop out without choices: if only `clothColor` has some, the person gets two
  // questions, fabric and colour.
  const questions: LoadQuestion[] = [
    {
      id: 'selectedChoices',
      title: translate(`SUGGESTION.ASK.${list}`),
      description: `${getQuickActionDrawerDescriptions('GUIDED_WASHING', type)} ${translate('SUGGESTION.ASK.ALL_THAT_FIT')}`,
      status: questionsStatus,
      render: severalOf(list, contents),
    },
    ...furtherQuestions
      .map((id) => ({
        id,
        title: translate(`SUGGESTION.ASK.${textsOf[id]}`),
        choices: choicesOf(textsOf[id], cluster[id], isForDishes),
      }))
      .filter(({ choices }) => choices.length > 0),
  ];

  return (
    <SuggestionFlow
      title={translate(dries ? 'LAUNDRY_MENU.GUIDED_DRYING' : 'LAUNDRY_MENU.GUIDED_WASHING')}
      questions={questions}
      onRetryQuestions={askForQuestions}
      onAsk={askForProgram}
      status={status}
      finish={startOf(suggestion)}
    >
      <SuggestedProgram suggestion={suggestion} tip={advice?.tip} />
      {!isForDishes && <CareLabelReminder />}
    </SuggestionFlow>
  );
}
