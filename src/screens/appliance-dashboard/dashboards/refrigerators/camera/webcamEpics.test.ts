/*
 * Runs the webcam epic in a real store against different answers and checks which picture the
 * store holds afterwards. Each row starts from a stored picture, because most of the answers must
 * leave it alone: only a complete file or a status 400 may replace it.
 */
import { of, throwError } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { UtilityMicroservice } from '@/services/clients/UtilityMicroservice';
import { HttpFailure } from '@/services/HttpFailure';
import { utilsSlice } from '@/services/state/utilsSlice';
import { webcamEpics } from './webcamEpics';

const { actions, selectors } = utilsSlice;
const answer = (data: unknown) => of({ status: 200, data }) as never;
/**
 * The bytes 255 and 0 are '/wA=' in base64, which the first row expects.
 */
const file = { Key: 'k', Body: { data: [255, 0] }, ContentType: 'image/jpeg', LastModified: '2026-03-01' };
/**
 * Recognizable by its type, so a result equal to it proves that nothing was stored.
 */
const before = { imageType: 'old' };

test.each([
  ['a picture', answer({ payload: file }), { imageType: 'image/jpeg', base64: '/wA=', lastModified: '2026-03-01' }],
  ['a picture without a date', answer({ payload: { ...file, LastModified: undefined } }), before],
  ['nothing', answer({}), before],
  ['status 400', throwError(() => new HttpFailure('', { response: { status: 400, data: null } })), { error: true }],
  ['no connection', throwError(() => new HttpFailure('Network Error')), before],
])('after %s from the webcam the app shows the expected result', async (_, answers, expected) => {
  const store = createKuvStore();
  store.register([frame, { name: 'test', slices: [appliancesSlice, utilsSlice], epics: webcamEpics }]);
  // Has to come before the request, or it would overwrite the result.
  store.dispatch(actions.storeWebcam(before));
  const asked = vi.spyOn(UtilityMicroservice, 'retrieveGenericDownload').mockReturnValue(answers);
  store.dispatch(actions.retrieveWebcam({ macAddress: 'm', serviceName: 'visionWebcam' }));
  await vi.waitFor(() => expect(asked).toHaveBeenCalled());
  // The call alone doesn't prove that its answer has been handled. A timeout lets pending promise
  // callbacks run first, which matters for the rows that expect no change.
  await new Promise((resolve) => setTimeout(resolve));
  expect(selectors.getWebcamImage(store.getState())).toEqual(expected);
});
