/*
 * Passes each text that the camera reads to readPromoCode, hands the first valid code to the
 * caller and goes back. A text without a valid code changes the message over the camera but lets
 * the scanning go on. A failure of the camera shows an empty state instead, whose button clears
 * the problem to try again.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { QrCamera } from '@/_shared/blocks/qr-camera/QrCamera';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { PermissionGate } from '@/app/frame/permissions/components/PermissionGate';
import { readPromoCode } from '../model/readPromoCode';

interface ScanCodePromoProps {
  setPromoCode: (code: string) => void;
  setShowPromo: (isShown: boolean) => void;
}

/** Reads a promotion's code with the camera. The promotion is hidden meanwhile, and returns on every way out. */
export function ScanCodePromo({ setPromoCode, setShowPromo }: ScanCodePromoProps) {
  const [problem, setProblem] = useState<'foreign' | 'camera'>();
  // A ref, because it changes at once: the camera can report the same code again before the screen
  // is gone, and a second goBack would leave one screen too many.
  const isRead = useRef(false);
  // The effect event calls the latest setShowPromo, so the effect below can run just once even if
  // the parent passes a new function on each render.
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
        <QrCamera
          message={translate(problem ? 'PROMO.SCAN.FOREIGN' : 'PROMO.SCAN.AIM')}
          isProblem={!!problem}
          onRead={read}
          onFailure={() => setProblem('camera')}
          style={{ flex: 1, marginHorizontal: -16 }}
        />
      </PermissionGate>
    </PageFrame>
  );
}
