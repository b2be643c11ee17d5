import { useEffect, useState } from 'react';
import { logger } from '@/app/core/logger';
import { emptySfConfig, getSfConfig } from '../model/sfConfig';

/** The CRM's addresses for one screen, read once. Until they are there, and if they can't be read, all are empty. */
export function useSfConfig() {
  const [config, setConfig] = useState(emptySfConfig);
  useEffect(() => {
    getSfConfig().then(setConfig, (error: unknown) => logger.warn('[crm] no addresses', error));
  }, []);
  return config;
}
