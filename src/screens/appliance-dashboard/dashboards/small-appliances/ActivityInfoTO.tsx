import type { Appliance } from '@/appliances/model/Appliance';
import { TOMachineMode } from '@/appliances/model/machineModes';
import { ToasterSeries } from '@/appliances/model/series';
import { says, fault, hasError, reported } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { RuleLine } from '@/screens/home/cards/RuleLine';

const modes: Readonly<Record<string, string | undefined>> = {
  [TOMachineMode.EXECUTION_MODE]: 'TO.APPLIANCE_STATUS.PROCESSING',
  [TOMachineMode.END_MODE]: 'TO.APPLIANCE_STATUS.END_HEATING',
};

function toasterLine(toaster: Appliance, online: boolean) {
  if (toaster.series !== ToasterSeries.KIVRA7) return says('TO.ADDITIONAL_CONTENT');
  if (!online) return says('TO.APPLIANCE_STATUS.OFF');
  if (hasError(toaster)) return fault();
  return says(modes[reported(toaster, 'machMode') ?? ''] ?? 'TO.APPLIANCE_STATUS.READY');
}

export const ActivityInfoTO = (card: CardLineProps) => <RuleLine {...card} rule={toasterLine} />;
