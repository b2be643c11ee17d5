import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { PermissionGate } from '@/app/frame/permissions/components/PermissionGate';
import { usePermission } from '@/app/frame/permissions/usePermission';
import { ScanFrame } from './components/ScanFrame';
import { ScanQrHeader } from './components/ScanQrHeader';
import { readInvitation } from './model/invitationLink';

const QrScanner = lazyPart('QrScanner', async () => (await import('@/platform/qr/QrScanner')).QrScanner);

/** If no code is found within this time, a hint is shown. */
const PATIENCE_MS = 8000;
const PROBLEM_MS = 4000;

type State = 'searching' | 'unreadable' | 'foreign' | 'damaged';

/** The camera, until a valid invitation has been scanned. It's off below another page. */
function Scanner() {
  const isFocused = useIsFocused();
  const [state, setState] = useState<State>('searching');
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    const isProblem = state === 'foreign' || state === 'damaged';
    const timer = setTimeout(
      () => setState(isProblem ? 'searching' : 'unreadable'),
      isProblem ? PROBLEM_MS : PATIENCE_MS,
    );
    return () => clearTimeout(timer);
  }, [state]);

  const read = (text: string) => {
    const found = readInvitation(text);
    if (typeof found === 'string') setState(found);
    else NavigationService.replace(Screen.FamilyInvitation, { invitation: found.code });
  };

  if (hasFailed) {
    return (
      <Box padding={16}>
        <EmptyState
          illustrationName="ERROR"
          title={translate('MULTI_ACCOUNT.SCAN.NO_CAMERA_TITLE')}
          description={translate('MULTI_ACCOUNT.SCAN.NO_CAMERA_DESCRIPTION')}
          button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: () => setHasFailed(false) }}
        />
      </Box>
    );
  }
  return (
    <View style={{ flex: 1, overflow: 'hidden', backgroundColor: '#000000' }} testID="scanner">
      {isFocused && <QrScanner onRead={read} onFailure={() => setHasFailed(true)} />}
      <ScanFrame
        message={translate(`MULTI_ACCOUNT.SCAN.${state}`)}
        isProblem={state === 'foreign' || state === 'damaged'}
      />
    </View>
  );
}

/** Reads the QR code of an invitation from another phone. */
export function ScanQrFamilySharingScreen() {
  const isAllowed = usePermission('camera').state === 'granted';
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <ScanQrHeader onLeftIconPress={NavigationService.goBack} />
      <Box flex={1} padding={isAllowed ? 0 : 16}>
        <PermissionGate permission="camera" illustrationName="CAMERA" reason={translate('MULTI_ACCOUNT.SCAN.REASON')}>
          <Scanner />
        </PermissionGate>
      </Box>
    </Box>
  );
}
