import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { translate } from '@/app/core/translate';

/** Raw food may lie outside a fridge for two hours. */
const LONGEST_WAIT = 120;

export function WaitingFoodNote({ minutes }: { minutes: number }) {
  if (minutes <= LONGEST_WAIT) return null;
  return <InfoBox.Standalone type="warning" description={translate('SCHEDULES.FOOD_WAITS')} />;
}
