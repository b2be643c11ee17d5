/*
 * Shows the progress of the running update as a card, with the step in progress as its title.
 * Percentage and title are derived from the store's activity list, so the card needs no props.
 */
import { ProgressCard } from '@/_shared/design-system/components/cards/ProgressCard';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { progressOf } from './model/updateSteps';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';

export function UpdateProgressCard() {
  const { percentage, next } = progressOf(useAppSelector(firmwareUpdateSlice.selectors.getActionList));
  return (
    <ProgressCard
      state="active"
      title={translate(next)}
      progressText={withUnit(percentage, '%')}
      progressBar={{ state: 'inProgressDeterminate', progress: percentage }}
    />
  );
}
