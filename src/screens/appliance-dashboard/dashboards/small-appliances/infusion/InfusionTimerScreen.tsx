/*
 * Shows the time left of the active kettle's infusion and lets the user cancel it. If the timer
 * goes away while the page is open, the page stays and changes to its "ready" form, with a general
 * title and a button that only goes back. If there was no timer on opening, it renders `LeadHome`
 * instead. The texts, the countdown and the button all follow from whether `timer` exists.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { useReachesClosedApp } from '@/app/frame/permissions/useReachesClosedApp';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { recipesSlice } from '../../cooking/state/recipesSlice';
import { useInfusionTimer } from './useInfusionTimer';

const PICTURE_SIZE = 222;

/** The remaining brewing time of the active kettle. */
export function InfusionTimerScreen() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const timer = useInfusionTimer();
  // Picks the text for a running timer, depending on whether the closed app can be reached on the
  // phone. Once the timer is gone, 'READY' is used whatever this value is.
  const running = useReachesClosedApp('phone') ? 'RUNNING' : 'ONLY_OPEN';
  // `useState` keeps the value of the first render. If the current `timer` were tested instead,
  // the page would be left as soon as the timer went away, and the "ready" form would never be
  // seen.
  const [hadTimer] = useState(!!timer);
  if (!hadTimer) return <LeadHome />;

  // The timer and its notification are in separate slices, so both are deleted; otherwise the
  // notification's entry would outlive the cancelled timer. The first action takes an object with
  // the address, the second the bare address.
  function cancel() {
    dispatch(recipesSlice.actions.deleteInfusionTimer({ activeApplianceId: macAddress }));
    dispatch(notificationsSlice.actions.deleteNotificationInfusionTimerKettle(macAddress));
    NavigationService.goBack();
  }

  return (
    <PageFrame
      title={translate('KT.INFUSION_TIMER.TITLE')}
      buttons={{
        buttonPrimary: timer
          ? {
              label: translate('KT.INFUSION_TIMER.CANCEL'),
              variant: 'secondary',
              onPress: cancel,
              testID: 'cancel-timer',
            }
          : { label: translate('GLOBALS.GENERAL.OK_DONE_2'), onPress: NavigationService.goBack },
      }}
    >
      <Box alignItems="center" gap={16}>
        {timer && (
          <Typography variant="title_lg" fontSize={50} lineHeight={60} testID="time-left">
            {timer.left}
          </Typography>
        )}
        <Box width={PICTURE_SIZE} height={PICTURE_SIZE} borderRadiusKey="kuv_sem_border_radius_lg" overflow="hidden">
          <Picture source={{ uri: packagedAddress('kettle-infusion') }} height={PICTURE_SIZE} />
        </Box>
        <Typography variant="title_md" headingLevel={1} textAlign="center">
          {timer?.recipeTitle ?? translate('NOTICES.SDA.INFUSION_TITLE')}
        </Typography>
        <Typography variant="body_md_regular" textAlign="center">
          {translate(`KT.INFUSION_TIMER.${timer ? running : 'READY'}`)}
        </Typography>
      </Box>
    </PageFrame>
  );
}
