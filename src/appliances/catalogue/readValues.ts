/** "machMode=1 errors=00" as a record. */
export const readValues = (text: string): Record<string, string> =>
  Object.fromEntries([...text.matchAll(/(\S+?)=(\S*)/g)].map(([, name, value]) => [name, value]));
