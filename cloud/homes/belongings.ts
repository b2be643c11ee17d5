/*
 * Copies the app's demo answers into a person's records, so that a home in the cloud starts with
 * contents like those of the demo. Records about one appliance have its MAC address in their path,
 * so the appliances must have been created before. Lists go in entry by entry with add(), while a
 * value that stands alone at its address is set with replace().
 */
import { favouritesOf } from '@/appliances/demo/demoCommands';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Person } from '../accounts/Person';
import { configDemoAnswers as config } from '@/services/clients/ConfigDemoAnswers';
import { demoWidgets } from '@/services/clients/demoWidgets';
import { labelInventoryDemoAnswers as food } from '@/services/clients/LabelInventoryDemoAnswers';
import { notificationsDemoAnswers as notices } from '@/services/clients/NotificationsDemoAnswers';
import { utilityDemoAnswers as utility } from '@/services/clients/UtilityDemoAnswers';
import { wineCellarDemoAnswers as wine } from '@/services/clients/WineCellarDemoAnswers';

const payloadOf = (answer: unknown) => (answer as { payload?: any } | undefined)?.payload;

/** What everybody has in the cloud from the start. */
export function putBasics({ records }: Person, appliances: readonly HomeAppliance[]) {
  records.replace('api/configuration/widget', demoWidgets);
  for (const { macAddress, record } of appliances) {
    if (record.applianceTypeName !== 'REF') continue;
    const lists = payloadOf(food.retrieveFoodListRefrigerator?.(macAddress)).foodLists;
    for (const list of lists) records.add(`api/label-inventory/refrigerator/${macAddress}/food-list`, list);
  }
}

/** What gathers in a home that is lived in: the things that the demo shows too. */
export function putBelongings({ records }: Person, appliances: readonly HomeAppliance[]) {
  // The default makes a missing demo answer add nothing, where the loop would otherwise throw on
  // undefined.
  const put = (address: string, entries: readonly unknown[] = []) => {
    for (const entry of entries) records.add(`api/${address}`, entry);
  };
  const history = payloadOf(notices.retrieveNotifications?.()).history as { date: string }[];
  // Senders are matched by position: the first notice comes from the home's first WD, the second
  // from its first DW, the third from its first REF. Later notices, and those whose type the home
  // lacks, get an undefined macAddress.
  const senders = ['WD', 'DW', 'REF'].map((type) => appliances.find(({ record }) => record.applianceTypeName === type));
  // Copies each notice, since the demo's own objects are shared by all homes. The date becomes the
  // id, so two notices with the same date would share one.
  const own = history.map((notice, index) =>
    Object.assign({}, notice, { id: notice.date, macAddress: senders[index]?.macAddress }),
  );
  put('notifications/history', own.toReversed());
  put('pet/v3/pet', utility.retrievePetData?.());
  put('pet/v3/pet-tasks', payloadOf(notices.retrieveUpcomingPetTasks?.()));
  for (const receipt of config.saveAllReceipts?.() ?? [])
    records.replace(`api/configuration/receipt/${receipt.uuid}`, receipt);

  for (const { macAddress, record } of appliances) {
    const { brand, applianceTypeName } = record;
    const favourites = favouritesOf({ macAddress, brand, applianceTypeName: applianceTypeName as ApplianceType });
    put(`commands/appliance/${macAddress}/favourite`, favourites);
    if (record.applianceTypeName === 'WC')
      put(`winecellar/${macAddress}/bottles`, payloadOf(wine.getMyWines?.({ macAddress })));
    // The rest is for refrigerators only. What other types need, such as favourites and bottles,
    // has to stand above this line.
    if (record.applianceTypeName !== 'REF') continue;
    const refrigerator = `label-inventory/refrigerator/${macAddress}`;
    put(`${refrigerator}/fridge`, payloadOf(food.retrieveFoodListInventory?.(macAddress)));
    put(
      `label-inventory/smart-inventory/${macAddress}/items`,
      payloadOf(food.retrieveSmartInventoryItemList?.({ macAddress })),
    );
  }
}
