/*
 * Condenses the whole error code into one note, whose title depends on the number of masks and
 * whose tone depends on their kind. The button passes the code on undivided, so that
 * `openFaultHelp` can choose the destination.
 */
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getErrorCode } from '@/appliances/model/applianceErrors';
import { masksOf } from '@/appliances/model/getErrorCodes';
import { Note, NoteButton } from '../../../../components/Note';
import { isSoftError, titleOfError } from '../model/faults';
import { openFaultHelp } from './openFaultHelp';

/** Shows a single fault, whether the purifier still works, and a link to the help. */
export function FaultNote() {
  const errorCode = useFromAppliance(getErrorCode);
  const [first = '', ...others] = masksOf(errorCode);
  // One mask that isn't soft is enough to make this false: "A0" (20 and 80) is soft, "A5" isn't.
  const isSoft = isSoftError(errorCode);
  return (
    <Note
      isProblem={!isSoft}
      title={(others.length === 0 && titleOfError(first, 'AP')) || 'GLOBALS.APPLIANCE_STATUS.DETECTED_ERROR'}
      description={isSoft ? 'AP.DASHBOARD.GOES_ON' : 'AP.DASHBOARD.HAS_STOPPED'}
    >
      <NoteButton label="GLOBALS.GENERAL.VIEW_ERROR" onPress={() => openFaultHelp(errorCode)} testID="fault-help" />
    </Note>
  );
}
