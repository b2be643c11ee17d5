import { createSelector } from '@reduxjs/toolkit';
import {
  filterCardsByPriority,
  filterOutCanceledCards,
  sortCards,
  type RemoteMonitoringCard,
} from '@/account/model/remoteMonitoringCards';
import { RemoteMonitoringCardType, RemoteMonitoringStatus } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';

const { STANDARD, DEALER } = RemoteMonitoringCardType;

const watches = ({ status, installer }: RemoteMonitoringCard) =>
  status === RemoteMonitoringStatus.AUTHORIZED && (installer?.type === STANDARD || installer?.type === DEALER);

/** The cards to show; undefined until loaded. Whoever may watch the home is among them, so that it can be stopped. */
export const getInstallerCards = createSelector([configSlice.selectors.getRemoteMonitoring], (known) => {
  if (!Array.isArray(known?.cards)) return undefined;
  const cards = sortCards(filterOutCanceledCards(known.cards));
  const first = filterCardsByPriority(cards);
  return [...first, ...cards.filter((card) => watches(card) && !first.includes(card))];
});
