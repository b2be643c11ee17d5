import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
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
  const format = exportFormat.toUpperCase();

  async function download() {
    const saved = await downloadWineList(exportUrl, exportFormat);
    const text = translate(`WC.EXPORT_WINE_LIST.${saved ? 'SAVED' : 'NOT_SAVED'}`);
    toastMessageV2(NotificationIds.GENERAL_ID.DISABLED_REASON, { text, isVisible: true });
  }

  return (
    <BottomSheet.Select
      isVisible
      title={translate('WC.EXPORT_WINE_LIST.READY')}
      options={[
        {
          id: 'share',
          label: translate('WC.EXPORT_WINE_LIST.SHARE', { format }),
          leftIcon: 'icon.common.arrow-outward-right',
        },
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
