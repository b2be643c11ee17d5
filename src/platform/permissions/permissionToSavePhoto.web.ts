/** A browser has no photos to be let into: it saves a picture as a download. */
export const SAVING_NEEDS_PERMISSION: boolean = false;

export const permissionToSavePhoto = async (): Promise<boolean> => false;
