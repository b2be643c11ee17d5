/*
 * Draws the page for delaying a program, with a popup that explains it. The route's parameters
 * lead to the program and, with the present minute, to the cheap hours; the form gets all of
 * these. Without a program to delay, a plain page frame with the props from `useProgramToDelay`
 * takes the form's place.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { hoursAndMinutes } from '@/app/core/durations';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { DelayedStartForm } from './components/DelayedStartForm';
import { USUAL_STEP } from './model/timing';
import { useCheapHours } from './useCheapHours';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useProgramToDelay } from './useProgramToDelay';

/**
 * The popup's visibility lives in the route, so closing it means changing the parameter and not a
 * local state.
 */
const closeInfo = () => NavigationService.setParams({ openInfo: false });

/** Lets a washer, dryer or dishwasher start at a time, be done by one, or wait for the cheap hours. */
export function DelayedStartScreen() {
  const { params } = useKuvRoute<'NewScheduleProgram'>();
  const { toDelay, withoutProgram } = useProgramToDelay(params);
  // The form and the cheap hours share this value, so both reckon from the same minute.
  const now = usePresentMinute();
  const cheap = useCheapHours(params, now);
  // The popup can also open without a program, hence the fallback.
  const step = hoursAndMinutes(toDelay?.timing.step ?? USUAL_STEP);
  return (
    <>
      {toDelay ? (
        <DelayedStartForm toDelay={toDelay} params={params} cheap={cheap} now={now} />
      ) : (
        <PageFrame {...withoutProgram} />
      )}
      <Popup.Standard
        isVisible={!!params.openInfo}
        contents={[
          {
            title: translate('DELAYED_START.INFO_TITLE'),
            description: translate('DELAYED_START.INFO_DESCRIPTION', { step }),
          },
        ]}
        primaryButton={{ label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: closeInfo }}
        onCloseHandler={closeInfo}
      />
    </>
  );
}
