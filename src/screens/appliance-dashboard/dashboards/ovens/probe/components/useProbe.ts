import { useLayoutEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { probeLook } from '../model/probeLook';
import { probeActions, probeSelectors as selectors } from '../state/accessoriesSlice';

/** The id of the probe that is the active appliance. */
export const useOpenProbeId = () => useAppSelector(appliancesSlice.selectors.getActiveApplianceId) ?? '';

export const useScale = (id: string) =>
  useAppSelector((state) => selectors.getProbeSettingsOf(state, id).temperatureScale);

/** Undefined while there is no signal from the probe. */
export const useTemperature = (id: string) =>
  useAppSelector((state) => selectors.getLastScanOf(state, id)?.temperature);

export const useProbeError = (id: string) => useAppSelector((state) => selectors.getLastScanOf(state, id)?.error);

export const useBatteryLevel = (id: string) =>
  useAppSelector((state) => selectors.getLastScanOf(state, id)?.batteryLevel);

export const useCooking = (id: string) => useAppSelector((state) => selectors.getCookingOf(state, id));

/** Receives readings from all probes until the page is closed, or one of another appliance lies over it. */
export function useProbeWatch() {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    dispatch(probeActions.watchProbes(true));
    return () => void dispatch(probeActions.watchProbes(false));
  }, [dispatch]);
}

export const useProbeLook = (id: string) =>
  useAppSelector((state) => {
    const [status, cooking] = [selectors.getProbeStatusOf(state, id), selectors.getCookingOf(state, id)];
    return probeLook({ ...selectors.getLastScanOf(state, id), status, cooking });
  }, shallowEqual);
