import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { enrollmentActions, enrollmentSlice } from '../../state/enrollmentSlice';
import { ReportEnrollmentIssueFormScreen } from './ReportEnrollmentIssueFormScreen';

const sent = fn();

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
      <ReportEnrollmentIssueFormScreen />
    </StoryStack>
  ),
} satisfies Meta<typeof ReportEnrollmentIssueFormScreen>;
export default meta;

export const SentAtOnce: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByRole('button', { name: 'Send report' }));
    await waitFor(() => expect(sent).toHaveBeenCalledWith(expect.objectContaining({ issue: '2', text: '' })));
  },
};
