/*
 * Controls leaving the setup through the params of its route: openModalExit shows the popup and
 * hasQuit triggers the way out. Staying, or closing the popup, only resets the first param.
 */
import { useEffect } from 'react';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { quitHabitFlow } from './quitHabitFlow';

const show = (openModalExit: boolean) => NavigationService.setParams<'ProfileHabitRefrigerator'>({ openModalExit });
const stay = () => show(false);

/** Asks for confirmation before the setup is left, also by the system's or the browser's back button. */
export function ExitQuestion({ isUnsaved }: { isUnsaved: boolean }) {
  const { openModalExit = false, hasQuit } = useKuvRoute<'ProfileHabitRefrigerator'>().params ?? {};
  // The guard holds while there are unsaved answers and hasQuit isn't set. A step back opens the
  // popup instead of leaving, while other ways of leaving go ahead.
  useLeaveGuard(isUnsaved && !hasQuit, ({ isBack, leave }) => (isBack ? show(true) : leave()));
  // Going back waits for the render in which hasQuit has lifted the guard. Done earlier, it would
  // be caught and would open the popup again.
  useEffect(() => {
    if (hasQuit) NavigationService.goBack();
  }, [hasQuit]);

  return (
    <Popup.Standard
      isVisible={openModalExit}
      contents={[
        { title: translate('REF.PROFILE_HABIT.EXIT_TITLE'), description: translate('REF.PROFILE_HABIT.EXIT') },
      ]}
      primaryButton={{ label: translate('GLOBALS.GENERAL.YES_QUIT'), onPress: quitHabitFlow }}
      secondaryButton={{ label: translate('ENROLLMENT_HELP.QUIT.STAY'), onPress: stay }}
      onCloseHandler={stay}
    />
  );
}
