/*
 * Turns the camera's stream of readings into one report per product. A reading is validated by
 * `productCode` and then passed to `CodesInSight`, which tells whether it's new. The same focus
 * flag controls the scanner and the timer, so both pause together. `hasCamera` selects between
 * nothing, an explanation with a retry button, and the scanner behind its permission gate.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useHasCamera } from '@/_shared/kuv-ui/components/camera/useHasCamera';
import { translate } from '@/app/core/translate';
import { PermissionGate } from '@/app/frame/permissions/components/PermissionGate';
import { CodesInSight, TICK_MS } from '../model/CodesInSight';
import { productCode } from '../model/productCode';

/**
 * The dynamic import keeps the scanner's module out of the static imports; the callback picks its
 * named export.
 */
const BarcodeScanner = lazyPart(
  'BarcodeScanner',
  async () => (await import('@/platform/barcode/BarcodeScanner')).BarcodeScanner,
);

/** The barcode scanner, which reports each product once. It's off while another page is on top. */
export function Viewfinder({ onCode }: { onCode: (eanCode: string) => void }) {
  const isFocused = useIsFocused();
  const [hasCamera, setHasCamera] = useHasCamera();
  // The initialiser creates one instance for the component's lifetime. A new one in each render
  // would forget the codes in sight and report them again.
  const [inSight] = useState(() => new CodesInSight());

  // With 6 ticks of 500 ms, a code counts as gone 2.5 to 3 seconds after its last reading. Without
  // focus no ticks pass, so a product still in front of the camera isn't reported again on return.
  useEffect(() => {
    if (!isFocused) return;
    const timer = setInterval(() => inSight.tick(), TICK_MS);
    return () => clearInterval(timer);
  }, [inSight, isFocused]);

  // Normalising comes first, so that 200000000011 and 0200000000011 count as the same product.
  // `see` also registers the code, so it must be called for repeated readings too: they keep the
  // code in sight.
  const read = (text: string) => {
    const code = productCode(text);
    if (code && inSight.see(code)) onCode(code);
  };

  // Undefined is kept apart from `false`, so the page without a camera doesn't flash up before the
  // answer is there.
  if (hasCamera === undefined) return null;
  if (!hasCamera) {
    return (
      <EmptyState
        variant="page"
        illustrationName="CAMERA"
        title={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.NO_CAMERA_TITLE')}
        description={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.NO_CAMERA_DESCRIPTION')}
        button={{
          label: translate('GLOBALS.GENERAL.TRY_AGAIN'),
          variant: 'secondary',
          // Assumes a camera again, which mounts the scanner; if that fails, `onFailure` brings
          // this page back.
          onPress: () => setHasCamera(true),
        }}
      />
    );
  }
  return (
    <PermissionGate
      permission="camera"
      reason={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.REASON')}
      illustrationName="CAMERA"
    >
      <View style={styles.picture} testID="scanner">
        {isFocused && <BarcodeScanner onRead={read} onFailure={() => setHasCamera(false)} />}
        <View style={styles.over}>
          <View style={styles.window} />
          <Typography variant="body_sm_bold" color={colors.solidWhite} textAlign="center">
            {translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.HINT')}
          </Typography>
        </View>
      </View>
    </PermissionGate>
  );
}

/**
 * The window's shadow has no blur and a spread of 1000px, so it darkens the picture around the
 * frame and leaves the inside clear.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', inset: 0, backgroundColor: colors.solidBlack },
  over: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', gap: 16 },
  window: {
    width: '76%',
    maxWidth: 340,
    aspectRatio: 1.7,
    borderWidth: 3,
    borderRadius: 16,
    borderColor: colors.solidWhite,
    boxShadow: `0 0 0 1000px ${colors.blackAlpha5}`,
  },
});
