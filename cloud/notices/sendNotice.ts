import { randomInt } from 'node:crypto';
import { UiType, type Notice } from '@/notifications/model/Notice';
import type { NotificationSettings } from '@/notifications/model/notificationRecords';
import type { Person } from '../accounts/Person';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Cloud } from '../Cloud';

export const HISTORY = 'api/notifications/history';

export const settingsAddress = (macAddress = '', unit = '') => `api/notifications/settings/${macAddress}${unit}`;

export const settingsOf = ({ records }: Person, macAddress?: string, unit?: string): NotificationSettings => ({
  warnings: true,
  missingSalt: true,
  geoEndOfCycle: false,
  advancedDrinkAssistant: true,
  ...(records.read(settingsAddress(macAddress, unit)) as NotificationSettings | undefined),
});

/**
 * Keeps a notice in the person's history, and shows it on their phones: as a popup, unless `uiType` is undefined. Its id
 * is made of digits, so that it stays the same where the history has numbers.
 */
export function tellPerson({ broker }: Pick<Cloud, 'broker'>, person: Person, told: Notice) {
  const id = String(randomInt(100_000_000, 1_000_000_000));
  const notice = { uiType: UiType.IMMERSIVE_POPUP, ...told, id, historyId: id };
  if (notice.title) person.records.add(HISTORY, { ...notice, date: new Date().toISOString(), readed: false });
  broker.notify(person, { title: notice.type, eventType: notice.type, data: notice });
}

/** Tells everybody who has the appliance, except who has turned the named setting off. */
export function sendNotice(
  cloud: Pick<Cloud, 'broker' | 'homes'>,
  appliance: HomeAppliance,
  notice: Notice,
  setting?: string,
) {
  const { macAddress, series, nickName: applianceNickname } = appliance.record;
  for (const person of cloud.homes.peopleOf(appliance)) {
    if (setting && settingsOf(person, macAddress, notice.unit)[setting] === false) continue;
    tellPerson(cloud, person, { macAddress, series, userInfo: { applianceNickname }, ...notice });
  }
}
