import { createAction } from '@reduxjs/toolkit';

/** A cooking probe was picked, or its dashboard was left. */
export const probeChosen = createAction<string | undefined>('selector/PROBE_CHOSEN');

/** Another appliance was selected above a page of articles, which should change accordingly. */
export const articlesSubjectChosen = createAction<{ isOtherType: boolean }>('selector/ARTICLES_SUBJECT_CHOSEN');
