/*
 * Ties the firmware endpoints to the 'enrollment' service, without any demo answers.
 */
import { defineMicroservice } from '../defineMicroservice';
import { updateFirmwareEndpoints } from '../model/updateFirmwareEndpoints';

export const UpdateFirmwareMicroservice = defineMicroservice({
  service: 'enrollment',
  endpoints: updateFirmwareEndpoints,
});
