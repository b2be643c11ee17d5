/**
 * What stands after the last slash. The query of a remote address is no part of a file's name, nor is a path in it. A
 * picture that a browser's camera gives has no name but its type.
 */
export function filenameOf(path: string): string {
  if (path.startsWith('data:')) return path.replace(/^data:(\w*)\/?(\w*).*/s, '$1.$2');
  const file = /^https?:/i.test(path) ? path.replace(/[?#].*/, '').replace(/%(2f|5c)/gi, '_') : path;
  return file.slice(file.lastIndexOf('/') + 1);
}

/** The name for the copy of a file that is sent: its own, the given one, or another if the file itself lies there. */
export function stagedNameOf(path: string, folder: string, given?: string): string {
  const name = given || filenameOf(path);
  if (!name || folder + name !== path) return name;
  const dot = name.lastIndexOf('.');
  return dot < 0 ? `${name}_copy` : `${name.slice(0, dot)}_copy${name.slice(dot)}`;
}
