import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { ScanFrame } from '@/account/family/components/ScanFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { PermissionGate } from '@/app/frame/permissions/components/PermissionGate';
import { readPromoCode } from '../model/readPromoCode';

const QrScanner = lazyPart('QrScanner', async () => (await import('@/platform/qr/QrScanner')).QrScanner);

interface ScanCodePromoProps {
  setPromoCode: (code: string) => void;
  setShowPromo: (isShown: boolean) => void;
}

/** Reads a promotion's code with the camera. The promotion is hidden meanwhile, and returns on every way out. */
export function ScanCodePromo({ setPromoCode, setShowPromo }: ScanCodePromoProps) {
  const [problem, setProblem] = useState<'foreign' | 'camera'>();
  const isRead = useRef(false);
  const isFocused = useIsFocused();
  const show = useEffectEvent(setShowPromo);

  useEffect(() => {
    show(false);
    return () => show(true);
  }, []);

  function read(text: string) {
    if (isRead.current) return;
    const code = readPromoCode(text);
    if (!code) return setProblem('foreign');
    isRead.current = true;
    setPromoCode(code);
    NavigationService.goBack();
  }
  return (
    <PageFrame
      title={translate('PROMO.SCAN.TITLE')}
      isScrollable={false}
      status={problem === 'camera' ? 'empty' : undefined}
      emptyState={{
        illustrationName: 'ERROR',
        title: translate('PROMO.SCAN.NO_CAMERA_TITLE'),
        description: translate('PROMO.SCAN.NO_CAMERA_DESCRIPTION'),
        button: { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: () => setProblem(undefined) },
      }}
    >
      <PermissionGate permission="camera" reason={translate('PROMO.SCAN.REASON')} illustrationName="CAMERA">
        <View style={styles.camera} testID="scanner">
          {isFocused && <QrScanner onRead={read} onFailure={() => setProblem('camera')} />}
          <ScanFrame message={translate(problem ? 'PROMO.SCAN.FOREIGN' : 'PROMO.SCAN.AIM')} isProblem={!!problem} />
        </View>
      </PermissionGate>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  camera: { flex: 1, overflow: 'hidden', marginHorizontal: -16, backgroundColor: 'black' },
});
