/*
 * Puts a message inside the scanner's mask, both seen and handed to Spoken as text. The caller
 * chooses the words and whether they report a problem, which just changes the background.
 */
import { StyleSheet } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Spoken } from '@/app/core/Spoken';
import { QrCodeScannerMask } from '@/_shared/kuv-ui/components/scan/QrCodeScannerMask';

/** Lies over the camera's picture: where the code belongs, and what there is to say about it. */
export const ScanFrame = ({ message, isProblem }: { message: string; isProblem: boolean }) => (
  <QrCodeScannerMask>
    <Spoken text={message} style={[styles.message, isProblem && styles.problem]}>
      <Typography variant="body_md_bold" textAlign="center" color="#FFFFFF">
        {message}
      </Typography>
    </Spoken>
  </QrCodeScannerMask>
);

/**
 * The message brings its own dark background, since the white text lies over whatever the camera
 * sees. The problem's colour comes later in the style list and so replaces it.
 */
const styles = StyleSheet.create({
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
