import { endpoints, type Body } from './endpoint';
import { inDemo, post } from './rows';

/** Recognises food in a photo, which travels in base 64. It answers with names of the catalogue of ingredients. */
export const snapEndpoints = endpoints({
  retrieveRecognizedItem: post<(photo: { image?: string }) => Body<{ ingredients?: readonly string[] }>>(
    'snap-and-cook',
    inDemo,
  ),
});
