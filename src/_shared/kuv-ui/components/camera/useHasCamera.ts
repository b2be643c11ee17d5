import { useEffect, useState } from 'react';
import { hasCamera } from '@/platform/camera/hasCamera';

/** Whether the device has a camera that can be used. Nothing while that isn't known. */
export function useHasCamera(): [has: boolean | undefined, setHas: (has: boolean) => void] {
  const [has, setHas] = useState<boolean>();
  useEffect(() => {
    hasCamera().then(setHas, () => setHas(true));
  }, []);
  return [has, setHas];
}
