import { useState } from 'react';

export interface Draft<Values> {
  values: Values;
  /** Only the fields that were changed. A new object after every change. */
  changes: Partial<Values>;
  change: (changed: Partial<Values>) => void;
  /** False again when every change has been undone. */
  isChanged: boolean;
}

/**
 * A person's changes, merged over the saved values: fields without a change follow updates from the appliance or the
 * cloud. Values are plain data and compared as JSON.
 */
export function useDraft<Values extends object>(saved: Values): Draft<Values> {
  const [changes, setChanges] = useState<Partial<Values>>({});
  const values = { ...saved, ...changes };
  return {
    values,
    changes,
    change: (changed) => setChanges((before) => ({ ...before, ...changed })),
    isChanged: JSON.stringify(values) !== JSON.stringify(saved),
  };
}
