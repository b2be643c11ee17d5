/** Whether the phone's owner has seen what family sharing is about. */
export const WELCOMED_KEY = '@kuv/familySharingWelcomed';
