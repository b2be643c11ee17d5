import { defer, switchMap } from 'rxjs';
import { defineMicroservice } from '../defineMicroservice';
import { formOf } from '../formOf';
import { labelInventoryEndpoints } from '../model/labelInventoryEndpoints';

const client = defineMicroservice({
  service: 'labelInventory',
  endpoints: labelInventoryEndpoints,
  demo: async () => (await import('./LabelInventoryDemoAnswers')).labelInventoryDemoAnswers,
});

const photo = (path: string, mimeType: string, payload?: object) =>
  defer(() => formOf({ path, fieldName: 'image', mimeType, fields: { payload: payload && JSON.stringify(payload) } }));

export const LabelInventoryMicroservice = {
  ...client,

  predictSymbols: (imagePath: string) =>
    photo(imagePath, 'image/jpeg').pipe(switchMap((form) => client.predictSymbols(form))),

  /** The washing program for what lies in the photo. */
  retrieveSnapWashCycle: ({ imagePath }: { imagePath: string }) =>
    photo(imagePath, 'image/png', { applianceType: 'WD', capacity: 5000 }).pipe(
      switchMap((form) => client.retrieveSnapWashCycle(form)),
    ),
  retrieveSnapWashDW: ({ imagePath, data }: { imagePath: string; data: object }) =>
    photo(imagePath, 'image/jpeg', data).pipe(switchMap((form) => client.retrieveSnapWashDW(form))),
};
