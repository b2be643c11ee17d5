import { createAction } from '@reduxjs/toolkit';

/** A cooking probe was picked in the appliance selector. */
export const probeChosen = createAction<string>('selector/PROBE_CHOSEN');

/** Something else was picked above a page of articles, which are to be about that. */
export const articlesSubjectChosen = createAction<{ isOtherType: boolean }>('selector/ARTICLES_SUBJECT_CHOSEN');
