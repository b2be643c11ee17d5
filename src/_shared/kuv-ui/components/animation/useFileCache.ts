import { useEffect, useState } from 'react';
import { checkFileCache } from '@/app/frame/files/checkFileCache';

/** The cached copy of a remote file; undefined while that is being checked, or when there is none. */
export function useFileCache(location?: string, ttl?: number, options?: { folder?: string }): string | undefined {
  const [answer, setAnswer] = useState<{ location: string; copy?: string }>();
  const folder = options?.folder;

  useEffect(() => {
    if (!location) return;
    let isWanted = true;
    checkFileCache(location, ttl, { folder }).then(
      (copy) => isWanted && setAnswer({ location, copy }),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [location, ttl, folder]);

  return answer?.location === location ? answer?.copy : undefined;
}
