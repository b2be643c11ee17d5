import type { Action } from '@reduxjs/toolkit';

/**
 * Marks an action with what it belongs to, such as the id of a change that a screen waits for. The actions that epics
 * dispatch in answer to it have the same cause.
 */
export const causedBy = <A extends Action>(cause: string | undefined, action: A): A =>
  cause === undefined ? action : { ...action, cause };

export const causeOf = (action: Action & { cause?: string }): string | undefined => action.cause;
