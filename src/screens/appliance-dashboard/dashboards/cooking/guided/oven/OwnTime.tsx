import { useEffect } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { recipesSlice } from '../../state/recipesSlice';
import { useCookingChange } from '../../useCookingChange';

const { actions, selectors } = recipesSlice;

interface OwnTimeProps {
  /** The dish's id. */
  id: string;
  minutes: number | undefined;
  proposed: number | undefined;
  /** The cloud has read this person's time from the oven, which counts these minutes too. */
  preheating: number;
  onChange: (minutes: number | undefined) => void;
}

/**
 * Offers the duration with which this person last cooked the dish. If it's already in use, the button deletes it
 * instead.
 */
export function OwnTime({ id, minutes, proposed, preheating, onChange }: OwnTimeProps) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const kept = useAppSelector((state) => {
    const habits = selectors.getStoredPersonalizedHabitsRecipes(state)[macAddress];
    return habits?.category === 'programs' ? habits.items.find((item) => item.id === id)?.duration : undefined;
  });
  const own = kept && kept - preheating;
  const isResetting = useAppSelector(selectors.getIsLoadingResetCustomDurationHabitsRecipesLoading);
  const { submit, hasFailed } = useCookingChange('durationsReset');
  useEffect(() => {
    if (!isResetting) dispatch(actions.getAllPersonalizedHabitsDurationAction('programs'));
  }, [isResetting, dispatch]);
  if (!own || own === proposed) return null;

  const reset = actions.resetCustomDurationsRecipesAction({ arrayItemsToDelete: [id], category: 'programs' });
  const forget = () => submit(reset, () => onChange(proposed));

  return (
    <InfoBox.Standalone
      iconMonochromeName="icon.cross.time"
      title={hasFailed ? translate('DS.SETTING.FAILED') : undefined}
      description={translate('GUIDED.OWN_TIME', { time: hoursAndMinutes(own) })}
      button={
        own === minutes
          ? { label: translate('GUIDED.FORGET_OWN_TIME'), onPress: forget }
          : { label: translate('GUIDED.USE_OWN_TIME'), onPress: () => onChange(own) }
      }
    />
  );
}
