/** The program of a command, or of an entry of the history that holds one; empty where it started none. */
export function programNameOf(entry: unknown): string {
  if (!entry || typeof entry !== 'object') return '';
  if ('command' in entry) return programNameOf(entry.command);
  return 'programName' in entry && typeof entry.programName === 'string' ? entry.programName : '';
}
