import { appendFile } from '@/platform/files/appendFile';

interface Upload {
  /** Where the file lies on the device. */
  path: string;
  fieldName: string;
  mimeType: string;
  /** The name under which it travels; its own when absent. */
  name?: string;
  /** What goes with it. */
  fields?: Record<string, string | undefined>;
}

/** A form that brings a file of the device to a service. */
export async function formOf({ path, fieldName, mimeType, name, fields = {} }: Upload): Promise<FormData> {
  const form = new FormData();
  for (const [key, value] of Object.entries(fields)) if (value) form.append(key, value);
  const ownName = path.startsWith('data:') ? fieldName : path.slice(path.lastIndexOf('/') + 1);
  await appendFile(form, fieldName, { uri: path, name: name ?? ownName, mimeType });
  return form;
}
