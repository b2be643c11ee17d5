import { useEffect, useState } from 'react';
import { logger } from '@/app/core/logger';

type Packaged = Record<string, number | undefined>;

let loaded: Packaged | undefined;

const loadList = () => import('@/generated/pictures/packaged');

/** The bundled pictures by name. Their list is loaded when the first one is needed. */
export function usePackagedPictures(isWanted: boolean): Packaged | undefined {
  const [packaged, setPackaged] = useState(loaded);

  useEffect(() => {
    if (!isWanted || packaged) return;
    loadList().then(
      (list) => setPackaged((loaded = list.packaged)),
      (error: unknown) => {
        logger.warn('[pictures] the list could not be loaded', error);
        // This picture stays empty; the next one that is mounted tries again.
        setPackaged({});
      },
    );
  }, [isWanted, packaged]);

  return packaged;
}
