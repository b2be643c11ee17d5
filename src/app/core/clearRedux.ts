export const RootActionType = { CLEAR_REDUX: '__CLEAR_REDUX__' } as const;

/** The root reset: every slice that doesn't ask to be kept returns to its initial state. */
export const clearRedux = () => ({ type: RootActionType.CLEAR_REDUX });
