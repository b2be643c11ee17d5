import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { OwnTimeBox } from '../../durations/OwnTimeBox';
import { recipesSlice } from '../../state/recipesSlice';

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

/** The person's own duration for a dish, if it isn't the proposed one. */
export function OwnTime({ id, minutes, proposed, preheating, onChange }: OwnTimeProps) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const kept = useAppSelector((state) => {
    const habits = selectors.getStoredPersonalizedHabitsRecipes(state)[macAddress];
    return habits?.category === 'programs' ? habits.items.find((item) => item.id === id)?.duration : undefined;
  });
  const own = kept && Math.max(0, kept - preheating);
  const isResetting = useAppSelector(selectors.getIsLoadingResetCustomDurationHabitsRecipesLoading);
  useEffect(() => {
    if (!isResetting) dispatch(actions.getAllPersonalizedHabitsDurationAction('programs'));
  }, [isResetting, dispatch]);
  if (!own || own === proposed) return null;

  return (
    <OwnTimeBox
      id={id}
      category="programs"
      minutes={own}
      isUsed={own === minutes}
      onUse={() => onChange(own)}
      onForgotten={() => onChange(proposed)}
    />
  );
}
