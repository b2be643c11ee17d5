/*
 * Shows the scanner with a mask and a message over it. What the scanner reads or fails at goes
 * straight to the parent's `onRead` and `onFailure`, and the parent answers with a new `message`
 * and `isProblem`. Nothing is kept here.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { Typography } from '@/_shared/design-system/components/Typography';
import { QrCodeScannerMask } from '@/_shared/kuv-ui/components/scan/QrCodeScannerMask';
import { Spoken } from '@/app/core/Spoken';
import type { ScannerProps } from '@/platform/camera/types';

/**
 * The import sits inside a function, so loading this module doesn't load the scanner's module too.
 */
const QrScanner = lazyPart('QrScanner', async () => (await import('@/platform/qr/QrScanner')).QrScanner);

interface QrCameraProps extends ScannerProps {
  /** What there is to say about the code. */
  message: string;
  /**
   * Changes only the background behind the message, so the text itself has to name the problem.
   */
  isProblem: boolean;
  /**
   * Applied after the component's own style, so it can override that.
   */
  style: StyleProp<ViewStyle>;
}

/** The camera's picture, and over it where the code belongs. The camera is off below another page. */
export function QrCamera({ message, isProblem, style, onRead, onFailure }: QrCameraProps) {
  // The focus hook runs on each render, before any condition. Without focus the scanner is
  // unmounted, while the mask and the message stay.
  return (
    <View style={[styles.camera, style]} testID="scanner">
      {useIsFocused() && <QrScanner onRead={onRead} onFailure={onFailure} />}
      <QrCodeScannerMask>
        <Spoken text={message} style={[styles.message, isProblem && styles.problem]}>
          <Typography variant="body_md_bold" textAlign="center" color="#FFFFFF">
            {message}
          </Typography>
        </Spoken>
      </QrCodeScannerMask>
    </View>
  );
}

/**
 * The black background fills the area while no scanner is mounted.
 */
const styles = StyleSheet.create({
  camera: { overflow: 'hidden', backgroundColor: '#000000' },
  message: {
    maxWidth: 360,
    minHeight: 72,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.65)',
    justifyContent: 'center',
  },
  problem: { backgroundColor: '#8C1D18' },
});
