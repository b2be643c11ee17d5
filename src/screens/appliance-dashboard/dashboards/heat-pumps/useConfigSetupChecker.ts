import { useAppSelector } from '@/app/core/hooks';
import { getConfiguration } from './state/getConfiguration';

/** The active heat pump's zones, and which functions are available. */
export const useConfigSetupChecker = () => useAppSelector(getConfiguration);
