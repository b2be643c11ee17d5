import { Platform } from 'react-native';
import type { PackagedFile } from './types';

/** iOS looks for a path without a scheme in the app's bundle. */
export const packagedFile: PackagedFile = (path) => (Platform.OS === 'ios' ? path : `asset:///${path}`);
