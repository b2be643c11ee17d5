/*
 * Asks for the most washed fabrics, requests a program for them and offers to take it along to the
 * star cycle's page. The choices and the advice both live in `appliancesSlice`, and two separate
 * `useAsking` calls follow their requests. `useSuggestion` resolves the advice to a program, whose
 * command is turned into texts for the navigation.
 */
import { useEffect } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { textsOf } from '@/programs/engine/model/values';
import { getQuickActionDrawerDescriptions } from '../../laundry/model/getQuickActionDrawerDescriptions';
import { WASHTutorials } from '../../laundry/tutorials/WASHTutorials';
import { severalOf } from './components/choices';
import { SuggestedProgram } from './components/SuggestedProgram';
import { SuggestionFlow } from './components/SuggestionFlow';
import { useAsking } from './useAsking';
import { useSuggestion } from './useSuggestion';

const { actions, selectors } = appliancesSlice;

/** Finds a program for the kind of laundry that the person washes most, and passes it to the star cycle's page. */
export function GuidedStarCycleScreen() {
  const categories = useAppSelector(selectors.getJollyCycleParams);
  const advice = useAppSelector(selectors.getSuggestedJollyCycle);
  // Null or undefined means that the choices haven't arrived; an empty list is truthy and counts
  // as arrived.
  const { ask, status: questionsStatus } = useAsking('questions', !!categories);
  const { status } = useAsking('suggestion', !!advice);
  const suggestion = useSuggestion('laundry', advice);
  useEffect(() => ask(actions.retrieveJollyCycleParams()), [ask]);

  const command = suggestion.program?.selected.command;
  // Stays undefined as long as the suggestion has no program. The last button then changes its
  // label and opens `JollyCycleList` without a suggestion, so the person isn't stuck here.
  const suggested = command && { programName: command.programName, parameters: textsOf(command.parameters) };
  return (
    <>
      <SuggestionFlow
        title={translate('LAUNDRY_MENU.STAR_CYCLE')}
        questions={[
          {
            id: 'selectedChoices',
            title: translate('SUGGESTION.ASK.MOST_OFTEN'),
            description: getQuickActionDrawerDescriptions('STAR_CYCLE', undefined),
            status: questionsStatus,
            render: severalOf('FABRIC', categories),
          },
        ]}
        onRetryQuestions={() => ask(actions.retrieveJollyCycleParams())}
        onAsk={(answers) => {
          // The old advice is cleared ahead of the new request. Otherwise `!!advice` would still
          // be true and the earlier program would pass for the new answer. The same picks are both
          // stored and sent.
          const picks = { selectedChoices: { sel_choices: answers.selectedChoices } };
          ask(
            actions.storeSuggestedJollyCycle(null),
            actions.setGuidedCycleStarChoices(picks),
            actions.retrieveSuggestedJollyCycle(picks),
          );
        }}
        status={status}
        finish={{
          label: translate(suggested ? 'SUGGESTION.PUT_ON_THE_STAR' : 'STAR_CYCLE.CHOOSE'),
          onPress: () => NavigationService.navigate('JollyCycleList', { suggested }),
        }}
      >
        <SuggestedProgram suggestion={suggestion} tip={advice?.tip} />
      </SuggestionFlow>
      <WASHTutorials type="star_cycle" isVisible />
    </>
  );
}
