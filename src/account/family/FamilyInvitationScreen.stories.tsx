/*
 * Plays an answer to an invitation that arrives after the person has left the page. Spies stand in
 * for the cloud: reading replies at once, while the update hangs on a subject that the story sets
 * off itself. So it can cover the page between the press and the reply, then check that the screen
 * reads the invitation again and doesn't navigate.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { of, Subject } from 'rxjs';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { coverPage } from '@/_shared/blocks/pagesInStory';
import { NavigationService } from '@/app/core/NavigationService';
import { frame } from '@/app/frame/register';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { SharingMicroservice } from '@/services/clients/SharingMicroservice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { FamilyInvitationScreen } from './FamilyInvitationScreen';
import { multiAccountSlice } from './state/multiAccountSlice';
import { authSlice } from '../state/authSlice';

const meta = {
  component: FamilyInvitationScreen,
  parameters: {
    slices: [...(frame.slices ?? []), appliancesSlice, authSlice, configSlice, demoSlice, multiAccountSlice],
  },
  decorators: [asPage],
} satisfies Meta<typeof FamilyInvitationScreen>;
export default meta;

/** The person is on another page when the cloud has taken their answer. This one then shows what it has become. */
export const AnsweredLate: StoryObj<typeof meta> = {
  async play() {
    // Emits nothing until the story calls next, which keeps the answer on its way for as long as
    // needed.
    const answer = new Subject<unknown>();
    const read = spyOn(SharingMicroservice, 'retrieveInvitation').mockReturnValue(
      of({ status: 200, data: { payload: { code: 'a' } } }) as never,
    );
    const send = spyOn(SharingMicroservice, 'updateInvitation').mockReturnValue(answer as never);
    const replace = spyOn(NavigationService, 'replace').mockReturnValue(undefined);
    // Comes after the spies, because the new code makes the screen read the invitation.
    NavigationService.setParams<'FamilyInvitation'>({ invitation: 'a' });
    await userEvent.click(await screen.findByTestId('accept-invitation'));
    await waitFor(() => expect(send).toHaveBeenCalled());
    // Has to happen between the sending and the reply, since the screen asks for its focus only
    // after the reply.
    coverPage();
    answer.next({ status: 200, data: {} });
    // The first read came from opening the invitation, the second follows the late answer. Waiting
    // for it means that the screen has already chosen its way when the next line checks it.
    await waitFor(() => expect(read).toHaveBeenCalledTimes(2));
    await expect(replace).not.toHaveBeenCalled();
  },
};
