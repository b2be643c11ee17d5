/*
 * Puts a page bar with a way back above the scanner.
 */
import { PageBar } from '@/_shared/design-system/components/page/PageBar';

export const ScanQrHeader = ({ onLeftIconPress }: { onLeftIconPress: () => void }) => (
  <PageBar title="MULTI_ACCOUNT.SCAN_QRCODE" leftAction={onLeftIconPress} />
);
