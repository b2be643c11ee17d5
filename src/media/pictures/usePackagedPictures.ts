import { useEffect, useState } from 'react';
import { logger } from '@/app/core/logger';

type Packaged = Record<string, number | undefined>;

let loaded: Packaged | undefined;

/** The pictures that come with the app, by name. Their list is loaded when the first one is wanted. */
export function usePackagedPictures(isWanted: boolean): Packaged | undefined {
  const [packaged, setPackaged] = useState(loaded);

  useEffect(() => {
    if (!isWanted || packaged) return;
    import('@/generated/pictures/packaged').then(
      (list) => setPackaged((loaded = list.packaged)),
      (error: unknown) => {
        logger.warn('[pictures] the list could not be loaded', error);
        // This picture stops waiting; the next one asks again.
        setPackaged({});
      },
    );
  }, [isWanted, packaged]);

  return packaged;
}
