/*
 * Shows one running timer as a card that can be removed by swiping or with its button. Both ways
 * lead to the same function, which asks for confirmation only while the drink is still chilling.
 * The deletion itself is left to the parent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SwipeableActionButton } from '@/_shared/kuv-ui/components/swipe-row/SwipeableActionButton';
import { timeOfDay, timeText } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useMinutesUntil } from '../../timers/useMinutesUntil';
import { hasRunOut, type DrinkTimer } from '../model/DrinkTimer';
import { drinkTexts } from '../model/smartDrinkShared';
import { DrinkTimerCard } from './DrinkTimerCard';

const { getAppliance } = appliancesSlice.selectors;

/** A drink that is still chilling. Removing its timer ends the watch over it, so this asks first. */
export function RunningDrink({ timer, onDelete }: { timer: DrinkTimer; onDelete: () => void }) {
  const { drink, timerEndDate, activeApplianceId } = timer;
  // Without a number of minutes the card shows 0 and looks disabled.
  const minutes = useMinutesUntil(timerEndDate) ?? 0;
  // The timer's own appliance, which may differ from the one that is open now. If the label is
  // empty, the description is just the time, without a separator.
  const where = useAppSelector((state) => getApplianceLabel(getAppliance(state, activeApplianceId)));
  const ready = translate('REF.RECIPES.READY_AT', { time: timeText(timeOfDay(timerEndDate)) });
  const [isAsking, setIsAsking] = useState(false);
  // The time is checked at the moment of the press. A timer that has run out is deleted at once,
  // as there is nothing left to interrupt.
  const remove = () => (hasRunOut(timer) ? onDelete() : setIsAsking(true));
  // Names the type of drink, so that a screen reader can tell the delete buttons in the list
  // apart.
  const removal = translate('REF.SMART_DRINK_ASSISTANT.REMOVE_TIMER', { drink: drinkTexts.type(drink.type) });
  return (
    <>
      <SwipeableActionButton
        actionText={translate('GLOBALS.GENERAL.REMOVE')}
        actionIconName="trash-can"
        rightBtnStyle={styles.removal}
        triggerAction={remove}
      >
        <DrinkTimerCard
          drink={drink}
          minutes={minutes}
          description={[ready, where].filter(Boolean).join(' · ')}
          action={<IconButton iconMonochromeName="icon.cross.delete" accessibilityLabel={removal} onPress={remove} />}
        />
      </SwipeableActionButton>
      {isAsking && (
        <QuestionDialog
          title={translate('REF.SMART_DRINK_ASSISTANT.REMOVE_TITLE')}
          description={translate('REF.SMART_DRINK_ASSISTANT.REMOVE_DESCRIPTION')}
          button={{ label: translate('REF.SMART_DRINK_ASSISTANT.REMOVE_CONFIRM') }}
          onAnswer={(isConfirmed) => {
            // Closes the dialog for either answer. This comes first, because deleting the timer
            // can take this row out of the list.
            setIsAsking(false);
            // Declining leaves the timer as it was.
            if (isConfirmed) onDelete();
          }}
        />
      )}
    </>
  );
}

/**
 * The radius matches that of the card, so the red area behind it has the same corners.
 */
const styles = StyleSheet.create({ removal: { borderRadius: 16, backgroundColor: '#d71618' } });
