/** A page's content in a wide window. */
export const pageColumn = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const;
