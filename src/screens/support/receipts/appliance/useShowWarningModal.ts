import { useState } from 'react';
import { warningFor, type ReadReceipt, type WarningModalType } from '../model/warningModals';

/** The warning that is due. It can be closed, and another one shown, until what it follows from changes. */
export function useShowWarningModal(read: ReadReceipt) {
  const due = JSON.stringify([warningFor(read), read]);
  const [shown, setShown] = useState<{ due: string; type?: WarningModalType }>({ due, type: warningFor(read) });
  if (shown.due !== due) setShown({ due, type: warningFor(read) });
  return { showModalType: shown.type, setShowModalType: (type?: WarningModalType) => setShown({ due, type }) };
}
