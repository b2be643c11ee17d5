import { useEffect, useState } from 'react';

const PATIENCE_MS = 8000;

/**
 * A switch whose value is stored in the cloud. It changes optimistically, and is reverted if the cloud doesn't confirm
 * in time. `save` sends the new value.
 */
export function useSavedFlag(saved: boolean, save: (value: boolean) => void) {
  const [wanted, setWanted] = useState<boolean>();
  const [hasFailed, setHasFailed] = useState(false);
  const isSaving = wanted !== undefined && wanted !== saved;

  useEffect(() => {
    if (!isSaving) return undefined;
    const timer = setTimeout(() => {
      setWanted(undefined);
      setHasFailed(true);
    }, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isSaving]);

  return {
    value: wanted ?? saved,
    hasFailed,
    change(value: boolean) {
      setHasFailed(false);
      setWanted(value);
      save(value);
    },
  };
}
