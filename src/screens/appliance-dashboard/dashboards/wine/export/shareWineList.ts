import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { share } from '@/platform/share/share';
import type { ExportWineListFormat } from '../model/wineEnums';

/** Opens the share sheet with the file's URL. */
export const shareWineList = (url: string, format: ExportWineListFormat): Promise<void> =>
  share
    .content({
      title: translate('WC.EXPORT_WINE_LIST.SHARED_TITLE'),
      message: translate('WC.EXPORT_WINE_LIST.SHARED', { format }),
      url,
    })
    .catch((error: unknown) => logger.log('Share Error:', error));
