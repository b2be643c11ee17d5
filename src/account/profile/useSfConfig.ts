import { useEffect, useState } from 'react';
import { logger } from '@/app/core/logger';
import { emptySfConfig, getSfConfig } from '../model/sfConfig';

/** The CRM's URLs, loaded once per screen. While they are loading, and after a failure, all are empty. */
export function useSfConfig() {
  const [config, setConfig] = useState(emptySfConfig);
  useEffect(() => {
    getSfConfig().then(setConfig, (error: unknown) => logger.warn('[crm] no addresses', error));
  }, []);
  return config;
}
