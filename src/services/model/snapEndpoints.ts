import { endpoints } from './endpoint';
import { post, type Done } from './rows';

/** Recognises food in a photo. */
export const snapEndpoints = endpoints({
  retrieveRecognizedItem: post<(photo: object) => Done>('snap-and-cook'),
});
