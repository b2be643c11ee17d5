/**
 * The part after the last slash, without a remote address's query and without any path in it. A picture from a
 * browser's camera has no name but its MIME type.
 */
export function filenameOf(path: string): string {
  if (path.startsWith('data:')) return path.replace(/^data:(\w*)\/?(\w*).*/s, '$1.$2');
  const file = /^https?:/i.test(path) ? path.replace(/[?#].*/, '').replace(/%(2f|5c)/gi, '_') : path;
  return file.slice(file.lastIndexOf('/') + 1);
}

/**
 * The name for the copy of a file that is uploaded: the given one or its own, or another if the original has the same
 * path.
 */
export function stagedNameOf(path: string, folder: string, given?: string): string {
  const name = given || filenameOf(path);
  if (!name || folder + name !== path) return name;
  const dot = name.lastIndexOf('.');
  return dot < 0 ? `${name}_copy` : `${name.slice(0, dot)}_copy${name.slice(dot)}`;
}
