/** How far the hand-over of a problem to the chatbot has come. */
export const ProblemAnalysisStatus = { WAIT: 'WAIT', SUCCESS: 'SUCCESS', FAIL: 'FAIL' } as const;
export type ProblemAnalysisStatus = keyof typeof ProblemAnalysisStatus;
