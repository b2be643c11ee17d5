import { useEffect, useEffectEvent, useState } from 'react';

const PATIENCE_MS = 8000;

/**
 * A switch whose value is stored in the cloud. It changes optimistically, and is reverted if the cloud doesn't confirm
 * in time. `save` sends the new value.
 */
export function useSavedFlag(saved: boolean, save: (value: boolean) => void) {
  const [wanted, setWanted] = useState<boolean>();
  const [hasFailed, setHasFailed] = useState(false);

  const settle = useEffectEvent(() => {
    setHasFailed(wanted !== saved);
    setWanted(undefined);
  });
  useEffect(() => {
    if (wanted === undefined) return undefined;
    const timer = setTimeout(settle, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [wanted]);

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
