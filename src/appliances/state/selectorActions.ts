import { createAction } from '@reduxjs/toolkit';

/** A cooking probe was picked, or its dashboard was left. */
export const probeChosen = createAction<string | undefined>('selector/PROBE_CHOSEN');

/** Something else was picked above a page of articles, which are to be about that. */
export const articlesSubjectChosen = createAction<{ isOtherType: boolean }>('selector/ARTICLES_SUBJECT_CHOSEN');
