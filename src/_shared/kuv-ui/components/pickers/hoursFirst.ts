/**
 * Hours come before minutes in every language. It isn't in a style sheet, since that drops `direction` in a browser.
 */
export const hoursFirst = { direction: 'ltr' } as const;
