import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { ScanFrame } from '@/account/family/components/ScanFrame';
import { translate } from '@/app/core/translate';
import { PermissionGate } from '@/app/frame/permissions/components/PermissionGate';
import { button, pageTexts } from './pageTexts';

const QrScanner = lazyPart('QrScanner', async () => (await import('@/platform/qr/QrScanner')).QrScanner);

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

  useEffect(() => {
    if (state !== 'foreign') return;
    const timer = setTimeout(() => setState('searching'), PROBLEM_MS);
    return () => clearTimeout(timer);
  }, [state]);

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
    <View style={styles.camera} testID="scanner">
      <QrScanner onRead={take} onFailure={() => setState('failed')} />
      <ScanFrame
        message={translate(state === 'foreign' ? `${texts}.FOREIGN` : `${texts}.HINT`)}
        isProblem={state === 'foreign'}
      />
    </View>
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

const styles = StyleSheet.create({
  camera: { flexGrow: 1, minHeight: 400, overflow: 'hidden', borderRadius: 24, backgroundColor: '#000000' },
});
