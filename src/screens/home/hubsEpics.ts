/*
 * Fetches the public address of a requested file and stores it in the hubs slice with the
 * request's fields. `publicUrl` comes last, so it wins over a field of that name.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { hubsSlice } from './state/hubsSlice';

export const hubsEpics = [
  requestEpic('downloadGenericFilesEpic', {
    on: appliancesSlice.actions.downloadGenericFiles,
    call: (file) => httpClients.utilityMicroService.retrieveGenericFileDownload(file),
    store: (publicUrl, file) => hubsSlice.actions.storeDownloadedFile({ ...file, publicUrl }),
  }),
];
