import type { AppState } from '@/app/core/AppState';
import { EnergyProviderCategory } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { categoryOf } from '../model/providers';

/** The name of the person's energy provider that plans with solar energy. */
export const getSolarProvider = (state: AppState) =>
  configSlice.selectors
    .getSmartSolar(state)
    ?.providers?.find((provider) => categoryOf(provider) === EnergyProviderCategory.SMARTSOLAR)?.name;
