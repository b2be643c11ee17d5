import type { AppState } from '@/app/core/AppState';
import { configSlice } from '@/services/configuration/state/configSlice';
import { hasTariff } from '../model/providers';

/** Whether one of the person's energy providers has hourly prices. */
export const getHasTariff = (state: AppState) =>
  !!configSlice.selectors.getSmartSolar(state)?.providers?.some(hasTariff);
