/*
 * Shows the webcam page with a first picture that loads and a refresh that fails, and checks that
 * the old picture stays usable. The page runs with the real slices and epics; only the download is
 * replaced, so the story covers the path from the button through the store to the message.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { of, throwError } from 'rxjs';
import { expect, screen, spyOn, userEvent } from 'storybook/test';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { UtilityMicroservice } from '@/services/clients/UtilityMicroservice';
import { HttpFailure } from '@/services/HttpFailure';
import { utilsSlice } from '@/services/state/utilsSlice';
import { webcamEpics } from './webcamEpics';
import { WebcamScreen } from './WebcamScreen';

const meta = {
  component: WebcamScreen,
  parameters: {
    a11y: { test: 'off' },
    slices: [appliancesSlice, demoSlice, loadersSlice, utilsSlice],
    epics: webcamEpics,
  },
  decorators: [asPage],
} satisfies Meta<typeof WebcamScreen>;
export default meta;

/**
 * Type, date and at least one byte are all needed, because the epic doesn't store a file that
 * lacks one of them.
 */
const picture = { Key: 'k', Body: { data: [255, 0] }, ContentType: 'image/jpeg', LastModified: '2026-03-01' };

/** Perhaps in the shop. */
export const KeepsThePictureWhenANewerOneDoesNotCome: StoryObj<typeof meta> = {
  beforeEach() {
    const download = spyOn(UtilityMicroservice, 'retrieveGenericDownload');
    // The one-time answer serves the request on mount; each later request gets the failure set
    // below.
    download.mockReturnValueOnce(of({ status: 200, data: { payload: picture } }));
    // A failure without a response isn't a status 400, so the epic doesn't mark the picture as
    // missing.
    download.mockReturnValue(throwError(() => new HttpFailure('Network Error')));
    return () => download.mockRestore();
  },
  async play() {
    // The button is only there once a picture has come and loading has ended, so finding it also
    // waits for the first request.
    const refresh = await screen.findByRole('button', { name: 'Load the latest picture' });
    await userEvent.click(refresh);
    await screen.findByText('The picture couldn’t be loaded.');
    await expect(screen.getByRole('button', { name: 'Save' })).toBeVisible();
    await expect(screen.getByTestId('webcam-picture')).toBeVisible();
  },
};
