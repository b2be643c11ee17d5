/*
 * Builds the client for the labelInventory service and replaces its three photo calls. Callers
 * give a file path, and these versions wrap it in a FileUpload before they call the client's own
 * method.
 */
import { defineMicroservice } from '../defineMicroservice';
import { FileUpload } from '../model/FileUpload';
import { labelInventoryEndpoints } from '../model/labelInventoryEndpoints';

const client = defineMicroservice({
  service: 'labelInventory',
  endpoints: labelInventoryEndpoints,
  demo: async () => (await import('./LabelInventoryDemoAnswers')).labelInventoryDemoAnswers,
});

/**
 * The payload travels as a JSON string in a form field beside the image. Without a payload the
 * field's value is undefined.
 */
const photo = (path: string, mimeType: string, payload?: object) =>
  new FileUpload({ path, fieldName: 'image', mimeType, fields: { payload: payload && JSON.stringify(payload) } });

/**
 * The spread must come first, or the client's own methods would replace the photo versions below.
 */
export const LabelInventoryMicroservice = {
  ...client,

  predictSymbols: (imagePath: string) => client.predictSymbols(photo(imagePath, 'image/jpeg')),

  /** Requests the washing program for the laundry in the photo. */
  retrieveSnapWashCycle: ({ imagePath }: { imagePath: string }) =>
    client.retrieveSnapWashCycle(photo(imagePath, 'image/png', { applianceType: 'WD', capacity: 5000 })),
  retrieveSnapWashDW: ({ imagePath, data }: { imagePath: string; data: object }) =>
    client.retrieveSnapWashDW(photo(imagePath, 'image/jpeg', data)),
};
