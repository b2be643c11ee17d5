import { useEffectEvent, useLayoutEffect } from 'react';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { unitValue } from '@/appliances/model/laundryStatus';
import { typeInSight } from '@/appliances/model/laundryUnits';
import { configSlice } from '@/services/configuration/state/configSlice';
import { checkUpResults } from '../model/checkUpResults';
import { getSmartCheckupPayloadData } from '../model/getSmartCheckupPayloadData';

const { retrieveSmartCheckup, storeSmartCheckup } = configSlice.actions;

/** The active appliance's present faults, and the catalogue that explains them. */
export function useSmartCheckup(isNeeded = true) {
  const dispatch = useAppDispatch();
  const appliance = useApplianceRecord();
  const catalogue = useAppSelector(configSlice.selectors.getSmartCheckup) ?? {};
  const isLoading = useLoader('retrieveSmartCheckup');
  const errors = useFromAppliance((known) => unitValue(known, 'errors'));

  function load() {
    // Clears the catalogue, as the stored one may be for another appliance, with other meanings for the same codes.
    dispatch(storeSmartCheckup({}));
    const query = getSmartCheckupPayloadData(appliance, appliance?.applianceInstallationType);
    dispatch(retrieveSmartCheckup({ applianceType: appliance && typeInSight(appliance), ...query }));
  }
  const loadOnce = useEffectEvent(() => {
    if (isNeeded) load();
  });
  // A layout effect, so that the loader is on before the first paint. Otherwise that would show a failure.
  useLayoutEffect(() => loadOnce(), []);

  return { ...checkUpResults(catalogue, errors), catalogue, isLoading, reload: load };
}
