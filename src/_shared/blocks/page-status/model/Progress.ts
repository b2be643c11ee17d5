/** How far a request has come. */
export type Progress = 'loading' | 'ready' | 'failed';

/** The page's status while its request is pending or has failed; undefined once the data is there. */
export const pageStatusOf = (progress: Progress) => (progress === 'ready' ? undefined : progress);
