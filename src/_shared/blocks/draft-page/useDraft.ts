import { useState } from 'react';

export interface Draft<Values> {
  values: Values;
  /** Only the fields that were touched. Another object after every change. */
  changes: Partial<Values>;
  change: (changed: Partial<Values>) => void;
  /** False again when every change has been taken back. */
  isChanged: boolean;
}

/**
 * A person's changes, laid over what is saved: a field that they haven't touched follows what the appliance or the
 * cloud says meanwhile. Values are plain data; they are compared as JSON.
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
