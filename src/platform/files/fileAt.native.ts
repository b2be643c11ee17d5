import { File } from './library.native';

/** Accepts a path too: some libraries return it instead of a URL. */
export const fileAt = (path: string) => new File(path.startsWith('/') ? `file://${path}` : path);
