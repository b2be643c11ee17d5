/** How far a request has come. */
export type Progress = 'loading' | 'ready' | 'failed';
