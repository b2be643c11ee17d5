/*
 * Tells a page whether the hob's programs are there, and how to request them again.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useHob } from './useHob';

const { actions, selectors } = appliancesSlice;

/** For a page that shows nothing without the hob's programs. */
export function useProgramsStatus() {
  const dispatch = useAppDispatch();
  const { macAddress, programs } = useHob();
  const stage = useAppSelector((state) => selectors.getProgramRequestOf(state, macAddress));
  // Once programs are known, the request's stage no longer matters. Without any request it counts
  // as failed, so the page doesn't wait for nothing.
  return {
    status: programs ? undefined : (stage ?? 'failed'),
    onRetry: () => dispatch(actions.retrieveApplianceCommands(macAddress)),
  } as const;
}
