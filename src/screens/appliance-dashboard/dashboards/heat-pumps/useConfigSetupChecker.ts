import { useMemo } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { getMappedAttributes } from '@/appliances/state/activeAppliance';
import { readConfiguration } from './model/configuration';

/** Which zones the open heat pump has, and what may be asked of it. */
export function useConfigSetupChecker() {
  const attributes = useAppSelector(getMappedAttributes);
  return useMemo(() => readConfiguration(attributes ?? {}), [attributes]);
}
