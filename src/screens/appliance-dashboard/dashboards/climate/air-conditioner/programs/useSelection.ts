import { useState } from 'react';
import { selectionOf, type AcProgram } from '../model/AcProgram';
import type { AcPrograms } from '../model/AcValues';
import { changesOf, withChanges, type ProgramSelection } from '../model/programSelection';

/**
 * A program's settings while they're edited. Those that the person hasn't changed follow the program, which somebody may
 * set by remote control meanwhile.
 */
export function useSelection(program: AcProgram, programs: AcPrograms) {
  const [changes, setChanges] = useState<ProgramSelection>({ parameters: {} });
  const known = selectionOf(program, programs);
  return [withChanges(known, changes), (next: ProgramSelection) => setChanges(changesOf(known, next))] as const;
}
