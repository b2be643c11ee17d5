/*
 * Checks that a page asks again once the answer to its question has been replaced by that to
 * another page's question. The `answer` epic takes the place of the service: it stores no figures
 * and only records the question as answered, which is enough for `Page` to change from 'loading'
 * to 'figures'.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Text } from 'react-native';
import { screen } from 'storybook/test';
import { coverPage } from '@/_shared/blocks/pagesInStory';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { questionOf } from './state/questionOf';
import { statisticsSlice } from './state/statisticsSlice';
import { useStatistics } from './useStatistics';

const { questionAnswered, retrieveLastCommandsDetails: ask } = statisticsSlice.actions;

function Page() {
  const { status } = useStatistics(ask('week'), statisticsSlice.selectors.getLastCommandsDetails);
  return <Text>{status ?? 'figures'}</Text>;
}

const meta = {
  title: 'Statistics/Answer to a page',
  component: Page,
  parameters: {
    slices: [appliancesSlice, statisticsSlice, utilsSlice],
    epics: [
      defineEpic('answer', ask, 'latest', ({ type, payload }, state) => [
        questionAnswered({ type, question: questionOf(state, payload) }),
      ]),
    ],
  },
  render: () => (
    <StoryStack>
      <Page />
    </StoryStack>
  ),
} satisfies Meta<typeof Page>;
export default meta;

export const IsAskedForAgainAfterAnotherPagesQuestion: StoryObj<typeof meta> = {
  async play() {
    await screen.findByText('figures');
    coverPage();
    // The same action type with another payload: the record now names 'today', so the covered
    // page, which asks for 'week', falls back to 'loading'.
    getStore().dispatch(ask('today'));
    await screen.findByText('loading');
    // Regaining focus changes the key that `useStatistics` gives to `useKeptFresh`, and 'week' is
    // requested again.
    NavigationService.goBack();
    await screen.findByText('figures');
  },
};
