const { hour12, timeZone } = new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions();

/**
 * A browser has no such setting. Its language alone doesn't tell: many people in Europe and Africa use an American
 * browser.
 */
export const userSet24hFormat = (): boolean => !hour12 || !/^(America|Asia|Australia|Pacific)\//.test(timeZone);
