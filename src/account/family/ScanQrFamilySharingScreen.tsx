/*
 * Shows the camera once its permission is granted and turns what it reads into an invitation. Each
 * text read goes through readInvitation, which gives either an invitation, for which the scanner
 * is replaced by the invitation's page, or the name of a problem, which becomes the scanner's
 * state. That state chooses the message over the picture and how long it lasts.
 */
import { useState } from 'react';
import { QrCamera } from '@/_shared/blocks/qr-camera/QrCamera';
import { Box } from '@/_shared/design-system/components/Box';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';
import { PermissionGate } from '@/app/frame/permissions/components/PermissionGate';
import { usePermission } from '@/app/frame/permissions/usePermission';
import { ScanQrHeader } from './components/ScanQrHeader';
import { readInvitation } from './model/invitationLink';

/** If no code is found within this time, a hint is shown. */
const PATIENCE_MS = 8000;
/**
 * How long the message about a wrong code stays before the search goes on.
 */
const PROBLEM_MS = 4000;

/**
 * The names are also the last part of the text keys under MULTI_ACCOUNT.SCAN, so renaming one
 * needs its text renamed too.
 */
type State = 'searching' | 'unreadable' | 'foreign' | 'damaged';

/** The camera, until a valid invitation has been scanned. */
function Scanner() {
  const [state, setState] = useState<State>('searching');
  const [hasFailed, setHasFailed] = useState(false);

  const isProblem = state === 'foreign' || state === 'damaged';
  // After 'foreign' or 'damaged' the state returns to 'searching' in 4000 ms, and after
  // 'searching' it becomes 'unreadable' in 8000 ms.
  useAfter(isProblem ? PROBLEM_MS : PATIENCE_MS, () => setState(isProblem ? 'searching' : 'unreadable'), state);

  const read = (text: string) => {
    const found = readInvitation(text);
    // A string is a problem and stays on this page; an object carries the code.
    if (typeof found === 'string') setState(found);
    else NavigationService.replace(Screen.FamilyInvitation, { invitation: found.code });
  };

  // The camera is unmounted while this is shown, so trying again mounts a new one.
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
    <QrCamera
      message={translate(`MULTI_ACCOUNT.SCAN.${state}`)}
      isProblem={isProblem}
      onRead={read}
      onFailure={() => setHasFailed(true)}
      style={{ flex: 1 }}
    />
  );
}

/** Reads the QR code of an invitation from another phone. */
export function ScanQrFamilySharingScreen() {
  // Without the permission the gate's explanation needs a margin, while the camera's picture
  // reaches the edges.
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
