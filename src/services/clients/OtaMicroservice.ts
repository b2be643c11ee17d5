/*
 * Builds the client for the ota service, with a UTF-8 JSON content type.
 */
import { defineMicroservice } from '../defineMicroservice';
import { otaEndpoints } from '../model/otaEndpoints';

export const OtaMicroservice = defineMicroservice({
  service: 'ota',
  contentType: 'application/json;charset=utf-8',
  endpoints: otaEndpoints,
});
