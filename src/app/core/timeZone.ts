/** The phone's: "Europe/Rome". */
export const timeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
