/** Browsers need no permission: a picture is saved as a download. */
export const SAVING_NEEDS_PERMISSION: boolean = false;

export const permissionToSavePhoto = async (): Promise<boolean> => false;
