/** The text key for a value from the service. */
export const stainKey = (...words: string[]) => ['HUBS.WIDGET.STAINS_WIDGET', ...words].join('.');
