import type { AppendFile } from './types';

/** On a phone a form takes a file by its address. */
export const appendFile: AppendFile = async (form, fieldName, { uri, name, mimeType }) => {
  const address = /^\w+:/.test(uri) ? uri : `file://${uri}`;
  form.append(fieldName, { uri: address, name, type: mimeType } as never);
};
