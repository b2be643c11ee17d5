import { logger } from '@/app/core/logger';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { filenameOf } from '@/app/frame/files/model/fileNames';
import { extensionOf } from '@/platform/files/mimeTypes';
import type { ExportWineListFormat } from '../model/wineEnums';

/** Spreadsheet programs show a warning if a newer file has the old extension. */
const endingOf = (url: string, format: ExportWineListFormat) =>
  extensionOf(filenameOf(url)) === 'xlsx' ? 'xlsx' : format;

/**
 * Downloads the file, and lets the person choose where to save it. Resolves to its path, or undefined if it wasn't
 * saved.
 */
export async function downloadWineList(url: string, format: ExportWineListFormat): Promise<string | undefined> {
  const service = FileSystemService.getInstance();
  try {
    const name = `wine-list-${Date.now()}.${endingOf(url, format)}`;
    return await service.downloadResumable(url, service.appDirs.DocumentDir + name);
  } catch (error) {
    logger.warn('The wine list was not saved', error);
    return undefined;
  }
}
