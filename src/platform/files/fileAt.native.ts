import { File } from './library.native';

/** Some libraries give a file's path in place of its address. */
export const fileAt = (path: string) => new File(path.startsWith('/') ? `file://${path}` : path);
