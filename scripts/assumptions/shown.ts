/** A type, or a record of types, in one line. */
export const shown = (value: unknown) => {
  const json = JSON.stringify(value, null, 1).replaceAll(/\n */g, ' ').replaceAll(/\\?"/g, '');
  return typeof value === 'string' ? value : json;
};

export const titleOf = (
  { row, address, name }: { row: { method: string }; address: string; name: string },
  query = '',
) => `${row.method} ${address.replace('api/', '')}${query}   (${name})`;

/** Whether the app reads more of an answer than its status. */
export const isRead = (type: string) => !/^(unknown|any|\{ payload: unknown \})$/.test(type);
