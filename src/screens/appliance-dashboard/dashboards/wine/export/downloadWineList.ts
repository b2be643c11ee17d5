import { logger } from '@/app/core/logger';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { filenameOf } from '@/app/frame/files/model/fileNames';
import { extensionOf } from '@/platform/files/mimeTypes';
import { IS_IOS } from '@/platform/platformFlags';
import type { ExportWineListFormat } from '../model/wineEnums';

/** Spreadsheet programs show a warning if a newer file has the old extension. */
const endingOf = (url: string, format: ExportWineListFormat) =>
  extensionOf(filenameOf(url)) === 'xlsx' ? 'xlsx' : format;

/**
 * Downloads the file, and lets the person choose where to save it. Resolves to the result, or undefined if they have
 * cancelled. An iPhone doesn't tell whether they have.
 */
export async function downloadWineList(url: string, format: ExportWineListFormat) {
  const service = FileSystemService.getInstance();
  try {
    const name = `wine-list-${Date.now()}.${endingOf(url, format)}`;
    const saved = await service.downloadResumable(url, service.appDirs.DocumentDir + name);
    return saved && !IS_IOS ? 'SAVED' : undefined;
  } catch (error) {
    logger.warn('The wine list was not saved', error);
    return 'NOT_SAVED';
  }
}
