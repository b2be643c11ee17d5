import { createAction } from '@reduxjs/toolkit';

/** The root reset: every slice without `keepOnReset` returns to its initial state. */
export const clearRedux = createAction('__CLEAR_REDUX__');
