import { RemoteMonitoringCardType, RemoteMonitoringStatus } from '@/services/configuration/model/configEnums';
import type { InstallerProfile } from '@/services/model/records/supportRecords';

/** An installer's request to monitor the person's appliances from a distance. */
export interface RemoteMonitoringCard {
  id?: string;
  /** `RemoteMonitoringStatus`, or another state of the request. */
  status: string;
  /** Unix seconds. */
  lastUpdate?: number | string;
  installer?: InstallerProfile & {
    type: RemoteMonitoringCardType;
    /** Null for an installer who works without one. */
    dealer?: InstallerProfile | null;
  };
}

const { STANDARD, DEALER, IPER_INSTALLER, SUPER_INSTALLER } = RemoteMonitoringCardType;

export const filterOutCanceledCards = (cards: readonly RemoteMonitoringCard[]) =>
  cards.filter(({ status }) => status !== RemoteMonitoringStatus.CANCELED);

/** Sorts the array in place, the newest first. A card without a valid time keeps its position. */
export const sortCards = (cards: RemoteMonitoringCard[]) =>
  cards.sort((a, b) => Number(b.lastUpdate) - Number(a.lastUpdate) || 0);

/** The cards to show: the one that a dealer's installer has been granted, else all that are granted, else what is open. */
export function filterCardsByPriority(cards: readonly RemoteMonitoringCard[]): RemoteMonitoringCard[] {
  const authorized = cards.filter(({ status }) => status === RemoteMonitoringStatus.AUTHORIZED);
  const ofDealer = authorized.find(({ installer }) => installer?.type === STANDARD && installer.dealer !== null);
  if (ofDealer) return [ofDealer];

  const ownInstallers = authorized.filter(
    ({ installer }) => (installer?.type === STANDARD || installer?.type === DEALER) && installer.dealer === null,
  );
  if (ownInstallers.length > 0) return ownInstallers;

  return cards.filter(({ installer }) => installer?.type !== IPER_INSTALLER && installer?.type !== SUPER_INSTALLER);
}
