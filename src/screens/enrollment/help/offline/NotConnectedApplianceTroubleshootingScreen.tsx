/*
 * Helps with an offline appliance and moves on to the success page when it is connected again. The
 * connection state drives that move, while the store tells whether an update is running or may
 * still be installing. This decides between a notice and the steps of the tutorial.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { useApplianceConnectionState } from '@/appliances/hooks/useApplianceConnectionState';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isInverter } from '@/appliances/model/ApplianceType';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { button, pageTexts } from '../../components/pageTexts';
import { getMayBeInstalling } from '../../firmware/local/state/getMayBeInstalling';
import { isActiveUpdating } from '../../state/campaigns';
import { Guide } from '../failures/Guide';
import { useHelpTutorial } from '../failures/useHelpTutorial';

const { navigate, replace } = NavigationService;

/**
 * Shows a placeholder while loading, then the guide. A tutorial without a list of steps is treated
 * like a missing one: an error box offers to load it again.
 */
function Steps({ applianceType }: { applianceType?: string }) {
  const { tutorial, isLoading, reload } = useHelpTutorial(GuideHelpType.APPLIANCE_NOT_CONNECTED, applianceType);
  if (isLoading) return <SkeletonRow />;
  if (Array.isArray(tutorial?.steps)) return <Guide steps={tutorial.steps} />;
  const again = button('GLOBALS.GENERAL.TRY_AGAIN', reload);
  return <InfoBox.Standalone type="error" description={translate('ENROLLMENT_HELP.NO_STEPS')} button={again} />;
}

/** Explains how to bring the active appliance back online. It closes by itself once the appliance is online. */
export function NotConnectedApplianceTroubleshootingScreen() {
  const appliance = useApplianceRecord();
  const { applianceTypeName, macAddress } = appliance ?? {};
  const { isConnected } = useApplianceConnectionState();
  // Remembers whether the appliance has been offline at any time since this page was opened.
  const [wasOffline, setWasOffline] = useState(!isConnected);
  // React allows a component to set its own state while rendering if a condition ends the
  // repetition, here `!wasOffline`. The flag is never set back, so it still holds when the
  // connection returns.
  if (!isConnected && !wasOffline) setWasOffline(true);
  // A running update takes precedence over an unconfirmed one. A falsy result means that neither
  // applies, and the steps are shown.
  const update = useAppSelector((state) => {
    if (isActiveUpdating(state)) return 'OTA.BANNER.RUNNING';
    return getMayBeInstalling(state, appliance) && 'OTA.UNCONFIRMED';
  });
  const isFocused = useIsFocused();
  // If the page was opened while the appliance was online, nothing happens until it has gone
  // offline and come back. While another page is on top, the switch waits until this one has the
  // focus again, so it doesn't replace what the person is looking at.
  useWhen(isFocused && isConnected && wasOffline, () => replace('ApplianceConnected'));

  return (
    <PageFrame
      title={translate('GLOBALS.APPLIANCE_STATUS.NOT_CONNECTED')}
      isLeftClose
      buttons={{
        buttonSecondary: isInverter(applianceTypeName)
          ? undefined
          : button('ENROLLMENT_COMMON.CHANGE_WIFI_SCREEN.HEADER_TEXT', () => navigate('ChangeWifiNetwork')),
        buttonGhost: button('ENROLLMENT_HELP.CONTACT_SUPPORT', () => navigate('Contacts', { macAddress })),
      }}
    >
      <Box alignItems="center" gap={8}>
        <ApplianceDrawing type={applianceTypeName} state="offline" size={120} isStill />
        <Typography variant="body_md_regular" textAlign="center">
          {translate('GLOBALS.APPLIANCE_STATUS.NOT_CONNECTED_TROUBLESHOOTING')}
        </Typography>
      </Box>
      {/* The steps may ask to unplug the appliance. */}
      {update ? <InfoBox.Standalone {...pageTexts(update)} /> : <Steps applianceType={applianceTypeName} />}
    </PageFrame>
  );
}
