import { Navigation } from '@/_shared/design-system/components/navigation/Navigation';

export const ScanQrHeader = ({ onLeftIconPress }: { onLeftIconPress: () => void }) => (
  <Navigation.TopBar type="secondary" title="MULTI_ACCOUNT.SCAN_QRCODE" leftAction={onLeftIconPress} />
);
