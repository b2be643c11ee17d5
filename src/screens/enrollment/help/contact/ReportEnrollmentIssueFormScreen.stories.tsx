/*
 * Plays the report form against a store whose sending is replaced by a spy. The epic records the
 * payload and gives no answer, so a story that needs one has to dispatch it itself. Both stories
 * press the send button without choosing or typing anything first.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { ReportEnrollment } from '../../model/enrollmentEnums';
import { enrollmentActions, enrollmentSlice } from '../../state/enrollmentSlice';
import { ReportEnrollmentIssueFormScreen } from './ReportEnrollmentIssueFormScreen';

/**
 * Shared by both stories and not reset here, so check for a matching call rather than for the
 * number of calls.
 */
const sent = fn();
const Page = restsUnderOther(ReportEnrollmentIssueFormScreen);

const meta = {
  component: ReportEnrollmentIssueFormScreen,
  parameters: {
    slices: [appliancesSlice, demoSlice, enrollmentSlice],
    epics: [
      defineEpic('watch', enrollmentActions.sendReportEnrollment, 'sideBySide', ({ payload }) => {
        sent(payload);
        return silently([]);
      }),
    ],
  },
  render: () => (
    <StoryStack>
      <Page />
    </StoryStack>
  ),
} satisfies Meta<typeof ReportEnrollmentIssueFormScreen>;
export default meta;

export const SentAtOnce: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByRole('button', { name: 'Send report' }));
    // Issue '2' is the preselection without an address, and it may be sent without any words.
    await waitFor(() => expect(sent).toHaveBeenCalledWith(expect.objectContaining({ issue: '2', text: '' })));
  },
};

/** Whoever looks at another appliance meanwhile would otherwise send it again. */
export const ToldAfterAnotherAppliance: StoryObj<typeof meta> = {
  // The answer is dispatched during the visit to the other appliance. The thanks can appear only
  // if the form still knows afterwards that it has tried to send, since it ignores answers before
  // that.
  async play() {
    const send = await screen.findByRole('button', { name: 'Send report' });
    await userEvent.click(send);
    await visitOther(send, () =>
      getStore().dispatch(enrollmentActions.setSendReportEnrollmentSent(ReportEnrollment.SENT)),
    );
    await expect(await screen.findByText('Thank you for your report')).toBeVisible();
  },
};
