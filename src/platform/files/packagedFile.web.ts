/*
 * Turns a bundled file's path into one from the site's root: "images/logo.jpg" becomes
 * "/images/logo.jpg".
 */
import type { PackagedFile } from './types';

export const packagedFile: PackagedFile = (path) => `/${path}`;
