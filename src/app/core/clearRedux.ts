import { createAction } from '@reduxjs/toolkit';

/** The root reset: every slice that doesn't ask to be kept returns to its initial state. */
export const clearRedux = createAction('__CLEAR_REDUX__');
