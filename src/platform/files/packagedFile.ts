import { IS_IOS } from '../platformFlags';
import type { PackagedFile } from './types';

/** iOS resolves a path without a scheme in the app's bundle. */
export const packagedFile: PackagedFile = (path) => (IS_IOS ? path : `asset:///${path}`);
