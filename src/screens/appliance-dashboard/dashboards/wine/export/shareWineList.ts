import { logger } from '@/app/core/logger';
import { share } from '@/platform/share/share';
import type { ExportWineListFormat } from '../model/wineEnums';

/** Passes the file's address on. */
export const shareWineList = (url: string, format: ExportWineListFormat): Promise<void> =>
  share
    .content({ title: 'Wine list export', message: `Share wine list in ${format} format`, url })
    .catch((error: unknown) => logger.log('Share Error:', error));
