/** "machMode=1 errors=00" as a record. */
export const readValues = (text: string): Record<string, string> =>
  Object.fromEntries(text.split(/\s+/).map((pair) => pair.split('=') as [string, string]));
