/*
 * Reads the file's content first, since a browser's form takes the data itself, not an address.
 */
import { contentOf } from './browserFiles';
import type { AppendFile } from './types';

export const appendFile: AppendFile = async (form, fieldName, { uri, name, mimeType }) => {
  form.append(fieldName, new File([await contentOf(uri)], name, { type: mimeType }));
};
