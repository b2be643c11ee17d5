/** The text key for a word of the service. */
export const stainKey = (...words: string[]) => ['HUBS.WIDGET.STAINS_WIDGET', ...words].join('.');
