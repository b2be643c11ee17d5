/** Hours stand before minutes in every language. A style sheet doesn't take this in a browser. */
export const hoursFirst = { direction: 'ltr' } as const;
