/*
 * Checks that leaving an assistant's web page asks once more whether the link exists. A story epic
 * stands in for the real request and merely counts the questions through a mock. The loader is set
 * beforehand to hold back the page's repeated questions, so the one that gets counted comes from
 * closing the page.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { SmartHomeAssistantScreen } from './SmartHomeAssistantScreen';
import { assistantsSlice } from './state/assistantsSlice';

const { smartHomeLinkVerify } = assistantsSlice.actions;
const onQuestion = fn();
const route = { key: 'alexa', name: 'SmartHomeAssistant', params: { assistant: 'alexa', address: '' } };

const meta = {
  title: 'Account/Assistant’s page',
  component: SmartHomeAssistantScreen,
  parameters: {
    slices: [assistantsSlice, loadersSlice, utilsSlice],
    epics: [
      defineEpic('verify', smartHomeLinkVerify, 'latest', () => {
        // Returning no actions leaves the stored links as they are and the loader set, so neither
        // can move the page on or restart its timer.
        onQuestion();
        return [];
      }),
    ],
  },
  render: () => (
    <StoryStack>
      <NavigationRouteContext value={route}>
        <SmartHomeAssistantScreen />
      </NavigationRouteContext>
    </StoryStack>
  ),
} satisfies Meta<typeof SmartHomeAssistantScreen>;
export default meta;

export const AsksOnceMoreWhenClosed: StoryObj<typeof meta> = {
  beforeEach() {
    // The mock is shared by the whole module, so calls from an earlier run would otherwise count
    // in this one.
    onQuestion.mockClear();
    // The open page doesn't ask again while a question is under way.
    getStore().dispatch(loadersSlice.actions.setLoader({ loaderName: 'smartHomeLinkVerify', value: true }));
  },
  async play() {
    await screen.findByText('Open in the browser instead');
    // Must come before going back: it shows that the later call is due to the closing.
    await expect(onQuestion).not.toHaveBeenCalled();
    NavigationService.goBack();
    // The question is sent from an effect's cleanup when the page unmounts, which may happen a
    // little after goBack returns, hence the wait.
    await waitFor(() => expect(onQuestion).toHaveBeenCalledOnce());
  },
};
