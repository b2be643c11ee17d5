import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { useIsSending } from '@/appliances/hooks/useIsSending';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { ReachNotes } from '../../../components/ReachNotes';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { ButtonTextPrimaryWhitSub } from './ButtonTextPrimaryWhitSub';
import { useSound } from './useFindMe';

/** The robot has been told to play a sound, which can be repeated here. */
export function FindMeScreen() {
  const macAddress = useMacAddress();
  const reach = useReach();
  const sound = useSound();
  const isSending = useIsSending();
  const isReachable = canDrive(reach);
  return (
    <PageFrame title={translate('ROBOT_CMD&CTRL.DASHBOARD_MENU.FIND_ROBOT')}>
      <ReachNotes macAddress={macAddress} reach={reach} />
      <Box alignItems="center" gap={16}>
        <ApplianceDrawing type="RVC" variant="calling" state={isReachable ? 'working' : 'offline'} size={200} />
        <Typography variant="title_sm" textAlign="center">
          {translate(isReachable ? 'RVC.FIND.TITLE' : 'RVC.FIND.SILENT')}
        </Typography>
        <Typography variant="body_md_regular" textAlign="center">
          {translate('RVC.FIND.DESCRIPTION')}
        </Typography>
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
