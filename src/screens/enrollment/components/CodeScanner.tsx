import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { QrCamera } from '@/_shared/blocks/qr-camera/QrCamera';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';
import { PermissionGate } from '@/app/frame/permissions/components/PermissionGate';
import { button, pageTexts } from './pageTexts';

const PROBLEM_MS = 4000;

interface CodeScannerProps<Content> {
  /** The prefix of its text keys: REASON for the camera permission, HINT over the picture, FOREIGN for a wrong code. */
  texts: string;
  read: (text: string) => Content | undefined;
  /** Called once, although the camera sees the code again and again. */
  onRead: (content: Content) => void;
}

function Camera<Content>({ texts, read, onRead }: CodeScannerProps<Content>) {
  const [state, setState] = useState<'searching' | 'foreign' | 'failed'>('searching');
  const hasRead = useRef(false);

  useAfter(PROBLEM_MS, () => setState('searching'), state === 'foreign');

  const take = (text: string) => {
    if (hasRead.current) return;
    const content = read(text);
    if (content === undefined) return setState('foreign');
    hasRead.current = true;
    onRead(content);
  };

  if (state === 'failed') {
    const retry = button('GLOBALS.GENERAL.TRY_AGAIN', () => setState('searching'));
    return <EmptyState illustrationName="CAMERA" {...pageTexts('ENROLLMENT_COMMON.NO_CAMERA')} button={retry} />;
  }
  return (
    <QrCamera
      message={translate(state === 'foreign' ? `${texts}.FOREIGN` : `${texts}.HINT`)}
      isProblem={state === 'foreign'}
      onRead={take}
      onFailure={() => setState('failed')}
      style={{ flexGrow: 1, minHeight: 400, borderRadius: 24 }}
    />
  );
}

/** Scans for one QR code of a certain kind. The camera only runs while the page is focused. */
export function CodeScanner<Content>(props: CodeScannerProps<Content>) {
  const isFocused = useIsFocused();
  return (
    <PermissionGate permission="camera" illustrationName="CAMERA" reason={translate(`${props.texts}.REASON`)}>
      {isFocused && <Camera {...props} />}
    </PermissionGate>
  );
}
