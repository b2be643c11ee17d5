/*
 * Shows whether the robot is playing its sound, and lets the person play it again. Opening the
 * page sends nothing itself: useFindMe sends the command before it navigates here, and the button
 * sends it again through useSound. The drawing and the texts follow from two things, whether the
 * robot can be reached and whether its last command failed.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useIsSending } from '@/appliances/hooks/useIsSending';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { ButtonTextPrimaryWhitSub } from './ButtonTextPrimaryWhitSub';
import { useSound } from './useFindMe';

const { getLastRequestOf, hasCommandFailed, isCommandBeingSent } = appliancesSlice.selectors;

/** Whether the last command has failed, also after the person has closed the message about it. */
function useHasFailed(macAddress: string) {
  // False if there's no last request, or if it carried no command.
  const isFailing = useAppSelector((state) => {
    const last = getLastRequestOf(state, macAddress)?.request.sendCommandPayload;
    return !!last && hasCommandFailed(state, last);
  });
  const isBeingSent = useAppSelector((state) => isCommandBeingSent(state, macAddress));
  const [hasFailed, setHasFailed] = useState(isFailing);
  // Closing the message makes isFailing false with nothing being sent, so the failure is kept. A
  // new command clears it, and a new failure sets it. State is set while rendering, and the
  // inequality keeps that from looping.
  if (isFailing !== hasFailed && (isFailing || isBeingSent)) setHasFailed(isFailing);
  return hasFailed;
}

/** The robot has been told to play a sound, which can be repeated here. */
export function FindMeScreen() {
  const macAddress = useMacAddress();
  const reach = useReach();
  const sound = useSound();
  const isSending = useIsSending();
  const isReachable = canDrive(reach);
  // The hook has to stand before the &&, or it would be skipped for an unreachable robot and break
  // the order of hooks. A reachable robot whose command failed is drawn idle, without the texts.
  const isCalling = !useHasFailed(macAddress) && isReachable;
  return (
    <PageFrame title={translate('ROBOT_CMD&CTRL.DASHBOARD_MENU.FIND_ROBOT')}>
      <ReachNotes macAddress={macAddress} reach={reach} />
      <Box alignItems="center" gap={16}>
        <ApplianceDrawing
          type="RVC"
          variant="calling"
          state={isCalling ? 'working' : isReachable ? 'idle' : 'offline'}
          size={200}
        />
        {!isReachable && (
          <Typography variant="title_sm" textAlign="center">
            {translate('RVC.FIND.SILENT')}
          </Typography>
        )}
        {isCalling && (
          <>
            <Typography variant="title_sm" textAlign="center">
              {translate('RVC.FIND.TITLE')}
            </Typography>
            <Typography variant="body_md_regular" textAlign="center">
              {translate('RVC.FIND.DESCRIPTION')}
            </Typography>
          </>
        )}
      </Box>
      <ButtonTextPrimaryWhitSub
        disabled={!isReachable || isSending}
        subTitle={translate('RVC.FIND.AGAIN_DESCRIPTION')}
        onPress={sound}
        testID="sound-again"
      >
        {translate('RVC.FIND.AGAIN')}
      </ButtonTextPrimaryWhitSub>
    </PageFrame>
  );
}
