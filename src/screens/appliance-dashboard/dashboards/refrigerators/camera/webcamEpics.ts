/*
 * Downloads a webcam picture and stores it as base64 with its type and date. A result is stored
 * only if it is complete and still belongs to the active appliance; otherwise the present picture
 * stays.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { toBase64 } from '@/platform/files/base64';
import { httpClients } from '@/services/httpClients';
import { statusOf } from '@/services/HttpFailure';
import type { StoredFile } from '@/services/model/storedFile';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions } = utilsSlice;
const { utilityMicroService } = httpClients;

export const webcamEpics = [
  requestEpic('retrieveWebcamEpic', {
    on: actions.retrieveWebcam,
    order: 'inTurn',
    call: ({ macAddress, serviceName }) => utilityMicroService.retrieveGenericDownload(macAddress, serviceName),
    // Without an active appliance id the request's own address is used, so the answer is accepted.
    store: ({ payload }, { macAddress }, state) => {
      // Another appliance has been opened in the meantime.
      if ((appliancesSlice.selectors.getActiveApplianceId(state) ?? macAddress) !== macAddress) return undefined;
      const { Body, ContentType: imageType, LastModified: lastModified }: Partial<StoredFile> = payload ?? {};
      // A missing body becomes an empty text, which the check below rejects like a missing type or
      // date.
      const base64 = toBase64(Uint8Array.from(Body?.data ?? []));
      return imageType && base64 && lastModified ? actions.storeWebcam({ imageType, base64, lastModified }) : undefined;
    },
    loader: 'webcamLoading',
    failureText: 'Uncaught error in epic retrieve-webcam:',
    // Status 400 is taken to mean that there's no picture. Other failures leave the store as it
    // is, so that a failed refresh doesn't remove what is shown.
    onFailure: (error) => (statusOf(error) === 400 ? [actions.setWebcamError({ error: true })] : []),
  }),
];
