import { createSelector } from '@reduxjs/toolkit';
import { filterCardsByPriority, filterOutCanceledCards, sortCards } from '@/account/model/remoteMonitoringCards';
import { configSlice } from '@/services/configuration/state/configSlice';

/** The cards to show; undefined until loaded. */
export const getInstallerCards = createSelector([configSlice.selectors.getRemoteMonitoring], (known) =>
  Array.isArray(known?.cards) ? filterCardsByPriority(sortCards(filterOutCanceledCards(known.cards))) : undefined,
);
