/*
 * Shows a person's own time for a dish with one button, whose meaning depends on whether that time
 * is in use. Using it is left to the parent, while forgetting it sends a reset from here.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import type { DurationCategory } from '@/services/model/records/Recipe';
import { recipesSlice } from '../state/recipesSlice';

interface OwnTimeBoxProps {
  /** The dish's id. */
  id: string;
  category: DurationCategory;
  minutes: number;
  isUsed: boolean;
  onUse: () => void;
  /**
   * Handed to submit along with the reset, unlike onUse, which the button calls directly.
   */
  onForgotten: () => void;
}

/** Offers the duration with which this person last cooked the dish. If it's already in use, the button deletes it. */
export function OwnTimeBox({ id, category, minutes, isUsed, onUse, onForgotten }: OwnTimeBoxProps) {
  const { submit, hasFailed } = useChange();
  // The action takes a list because the durations page resets several at once. Building it here
  // sends nothing until the button is pressed.
  const reset = recipesSlice.actions.resetCustomDurationsRecipesAction({ arrayItemsToDelete: [id], category });
  return (
    <InfoBox.Standalone
      iconMonochromeName="icon.cross.time"
      title={hasFailed ? translate('DS.SETTING.FAILED') : undefined}
      description={translate('GUIDED.OWN_TIME', { time: hoursAndMinutes(minutes) })}
      button={
        isUsed
          ? { label: translate('GUIDED.FORGET_OWN_TIME'), onPress: () => submit(reset, onForgotten) }
          : { label: translate('GUIDED.USE_OWN_TIME'), onPress: onUse }
      }
    />
  );
}
