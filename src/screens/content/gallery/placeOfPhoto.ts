import { files } from '@/platform/files/files';

/** Beside the session's folder, which is emptied at its end. On iOS both move with each update: only a name holds. */
export const placeOfPhoto = (path: string) => files.folders.documents + path.slice(path.lastIndexOf('/') + 1);
