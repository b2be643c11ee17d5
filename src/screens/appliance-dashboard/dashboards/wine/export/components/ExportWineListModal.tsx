/*
 * Offers to share or download an exported file in a bottom sheet. The download option is there
 * from the first render, and the share option is put in front of it once `share.isAvailable`
 * resolves to true. A choice closes the sheet before the work starts, so the outcome of a download
 * is told by a toast.
 */
import { useEffect, useState } from 'react';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { share } from '@/platform/share/share';
import type { ExportWineListFormat } from '../../model/wineEnums';
import { downloadWineList } from '../downloadWineList';
import { shareWineList } from '../shareWineList';

interface ExportWineListModalProps {
  exportFormat: ExportWineListFormat;
  exportUrl: string;
  onClose: () => void;
}

/** The actions for an exported wine list. */
export function ExportWineListModal({ exportFormat, exportUrl, onClose }: ExportWineListModalProps) {
  const { toastMessageV2 } = useNotification();
  // For the labels only: 'pdf' reads as 'PDF', while the functions that share and download get the
  // format unchanged.
  const format = exportFormat.toUpperCase();

  const [canShare, setCanShare] = useState(false);
  useEffect(() => {
    void share.isAvailable().then(setCanShare);
  }, []);

  const sharing = {
    id: 'share',
    label: translate('WC.EXPORT_WINE_LIST.SHARE', { format }),
    leftIcon: 'icon.common.arrow-outward-right',
  } as const;
  async function download() {
    const result = await downloadWineList(exportUrl, exportFormat);
    if (!result) return;
    // The result is the end of the text's key, so 'NOT_SAVED' reads
    // `WC.EXPORT_WINE_LIST.NOT_SAVED`. A new result needs a text of that name.
    const text = translate(`WC.EXPORT_WINE_LIST.${result}`);
    toastMessageV2(NotificationIds.GENERAL_ID.DISABLED_REASON, { text, isVisible: true });
  }

  return (
    <BottomSheet.Select
      isVisible
      title={translate('WC.EXPORT_WINE_LIST.READY')}
      options={[
        ...(canShare ? [sharing] : []),
        {
          id: 'download',
          label: translate('WC.EXPORT_WINE_LIST.DOWNLOAD', { format }),
          leftIcon: 'icon.common.arrow-down',
        },
      ]}
      onSelect={({ id }) => {
        onClose();
        void (id === 'share' ? shareWineList(exportUrl, exportFormat) : download());
      }}
      onClose={onClose}
    />
  );
}
