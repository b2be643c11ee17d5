import { translate } from '@/app/core/translate';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import type { ListedAppliance } from '@/appliances/model/ApplianceSnapshot';
import { firstStatus } from '../catalogue/firstStatus';
import { demoAppliances, type DemoAppliance } from './demoAppliances';

/** When the demo's appliances last reported. Inverters count as silent soon, so theirs is now. */
const REPORTED = '2024-03-04T08:00:00.000Z';

/** Each brand has one of these: the name tells them apart. */
const oneOfEachBrand = new Set(['WD', 'TD', 'DW']);

const nickNameOf = ({ nameKey, model }: DemoAppliance) => {
  const { brand, applianceTypeName: type } = model.record;
  return oneOfEachBrand.has(type)
    ? `${translate(`${type}.name`)} ${capitalizeFirstLetter(brand)}`
    : nameKey && translate(nameKey);
};

function toListed(appliance: DemoAppliance, now: Date): ListedAppliance {
  const { macAddress, model, status } = appliance;
  const lastUpdate = model.record.applianceTypeName === 'IN' ? now.toISOString() : REPORTED;
  const parameters = Object.entries({ ...firstStatus(model, macAddress), ...status }).map(
    ([name, parNewVal]) => [name, { parNewVal, lastUpdate }] as const,
  );
  return {
    ...model.record,
    macAddress,
    nickName: nickNameOf(appliance),
    connectionStatus: { category: 'CONNECTED' },
    lastShadow: { parameters: Object.fromEntries(parameters) },
    lastConnEvent: {
      category: 'CONNECTED',
      macAddress,
      instantTime: now.toISOString(),
      timestampEvent: now.getTime(),
    },
    activity: {},
  };
}

/** The appliance list of the demo, as the cloud would give it. */
export const listDemoAppliances = (now = new Date()) => demoAppliances.map((appliance) => toListed(appliance, now));
