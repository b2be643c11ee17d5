import { useEffect, useState } from 'react';
import { hasCamera } from '@/platform/camera/hasCamera';

/** Whether the device has a usable camera. Undefined while that isn't known. */
export function useHasCamera(): [has: boolean | undefined, setHas: (has: boolean) => void] {
  const [has, setHas] = useState<boolean>();
  useEffect(() => {
    hasCamera().then(setHas, () => setHas(true));
  }, []);
  return [has, setHas];
}
