import { endpoints, type Body } from './endpoint';
import { inDemo, post } from './rows';
import { text } from './shape';

/** Recognises food in a photo, which is sent as base64. The response contains names of the catalogue of ingredients. */
export const snapEndpoints = endpoints({
  retrieveRecognizedItem: post<(photo: { image?: string }) => Body<{ ingredients?: readonly string[] }>>(
    'snap-and-cook',
    { holds: { payload: { ingredients: [text] } } },
    inDemo,
  ),
});
