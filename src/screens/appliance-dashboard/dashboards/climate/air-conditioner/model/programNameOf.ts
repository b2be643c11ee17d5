/** The program name in a command, or in a history entry that contains one. Empty if there is none. */
export function programNameOf(entry: unknown): string {
  if (!entry || typeof entry !== 'object') return '';
  if ('command' in entry) return programNameOf(entry.command);
  return 'programName' in entry && typeof entry.programName === 'string' ? entry.programName : '';
}
