import { useMemo } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { readConfiguration } from './model/configuration';

/** The active heat pump's zones, and which functions are available. */
export function useConfigSetupChecker() {
  const attributes = useAppSelector(getMappedAttributes);
  return useMemo(() => readConfiguration(attributes ?? {}), [attributes]);
}
