/*
 * Storybook story that checks that the problem report is handed over once, even if another
 * appliance's page covers the screen in between. It sets the status in the store by hand and then
 * looks at the texts the screen shows for it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { storage } from '@/platform/storage/storage';
import { supportSlice } from '../state/supportSlice';
import { ProblemAnalysisStatus } from './model/ProblemAnalysisStatus';
import { ProblemAnalysisScreen } from './ProblemAnalysisScreen';
import { chatbotSlice } from './state/chatbotSlice';

const Page = restsUnderOther(ProblemAnalysisScreen);

const meta = {
  component: ProblemAnalysisScreen,
  parameters: { slices: [appliancesSlice, chatbotSlice, supportSlice] },
  // Runs before the story renders, so the diagnostic data is already in storage when the screen
  // opens and hands over its problem.
  beforeEach: () => storage.setItem(AsyncStorageKeys.DIAGNOSTIC_DATA, JSON.stringify({ diagnostic: {} })),
  render: () => (
    <StoryStack>
      <Page />
    </StoryStack>
  ),
} satisfies Meta<typeof ProblemAnalysisScreen>;
export default meta;

/** Not again after a look at another appliance. */
export const SentOnce: StoryObj<typeof meta> = {
  async play() {
    const title = await screen.findByText('Sending your report');
    // Stands in for the result of sending. A second hand-over would set the status back to `WAIT`,
    // and the last expectation would then not find "Report sent".
    getStore().dispatch(chatbotSlice.actions.setSendEventToEudataStatus(ProblemAnalysisStatus.SUCCESS));
    await visitOther(title);
    await expect(await screen.findByText('Report sent')).toBeVisible();
  },
};
