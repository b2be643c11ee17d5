/*
 * Tells the user which drinks are cold, and removes their timers once this is confirmed. The popup
 * opens through a flag in the refrigerator state, which watchDrinkTimersEpic sets when the
 * earliest timer ends. Mounting this component also starts that watch for timers that are already
 * in the store.
 */
import { useEffect } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { timeOf } from '@/app/core/timeOf';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { useSince } from '@/notifications/useSince';
import { useTurn } from '@/notifications/useTurn';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { hasRunOut } from '../model/DrinkTimer';
import { drinkName } from '../model/smartDrinkShared';
import { drinkTimersSlice } from '../state/drinkTimersSlice';
import { useTimers } from '../useTimers';

const { actions, selectors } = refrigeratorSlice;

/** A popup on top of any page when a drink is cold. */
export function ModalTimer() {
  const dispatch = useAppDispatch();
  const isVisible = useTurn(useAppSelector(selectors.getShowEndTimerModal));
  const { timers, deleteExpiredTimer } = useTimers();
  // Any action of the timers slice makes the epic look at the timers again. Without this one,
  // timers kept from before would not be watched until another change. `void` keeps the effect
  // from returning the action, which React would take for a cleanup function.
  useEffect(() => void dispatch(drinkTimersSlice.actions.resumeTimers()), [dispatch]);
  // The timers are sorted by their end, so the expired ones come first.
  const coldCount = useNow(() => timers.filter(hasRunOut).length);
  // Based on the timer that ended first. Without timers the argument is undefined. If the result
  // is empty, the normal subtitle is shown instead of the text for a late notice.
  const since = useSince(timers[0] && timeOf(timers[0].timerEndDate));
  const title = translate('REF.SMART_DRINK_ASSISTANT.END_TIMER_TITLE');

  // Runs for the button and for closing the popup in another way, so both remove the expired
  // timers.
  function confirm() {
    deleteExpiredTimer();
    // The epic only sets this flag to true, so it has to be reset here, or the popup would stay
    // open.
    dispatch(actions.storeShowEndTimerModal(false));
  }

  // The names rely on the order of the timers. With ends at 10:00, 10:05 and 10:30, coldCount is 2
  // at 10:10, and the slice names the first two drinks.
  return (
    <CustomModal isVisible={isVisible} onClose={confirm} accessibilityLabel={title}>
      <PopupCard footer={<ActionButton label={translate('GLOBALS.GENERAL.GOT_IT')} isFullWidth onPress={confirm} />}>
        <Box gap={12}>
          <Box flexDirection="row" alignItems="center" gap={12}>
            <IconMonochrome name="icon.cross.time" size="md" colorKey="kuv_sem_color_accent_primary" />
            <Box flex={1}>
              <SectionTitle>{title}</SectionTitle>
            </Box>
          </Box>
          <Typography variant="body_md_regular">
            {since
              ? `${since}\n${translate('REF.SMART_DRINK_ASSISTANT.END_TIMER_LATE')}`
              : translate('REF.SMART_DRINK_ASSISTANT.END_TIMER_SUBTITLE')}
          </Typography>
          {timers.slice(0, coldCount).map(({ timerId, drink }) => (
            <Typography key={timerId} variant="body_md_bold">
              {drinkName(drink)}
            </Typography>
          ))}
        </Box>
      </PopupCard>
    </CustomModal>
  );
}
