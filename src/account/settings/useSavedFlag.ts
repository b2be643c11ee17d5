import { useEffect, useState } from 'react';

const PATIENCE_MS = 8000;

/**
 * A switch that the cloud keeps: it moves at once, and moves back when the cloud hasn't taken the change in time. `save`
 * sends it.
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
