/** What a press does in the demo: what it always does, or it only shows a toast, at once or delayed. */
export type InDemo = 'works' | 'toast' | 'lateToast';
