import { catchError, concatMap, defer, of, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { files } from '@/platform/files/files';
import { exchange } from '@/services/exchange';
import { translationFile, translationsFolder } from './translationFiles';

const TIMEOUT_MS = 20_000;

/** Downloads newer translation files. They are stored on the device and used whenever their language is loaded. */
export class UpdaterService extends Service {
  createTranslationsDirectory = () => files.makeFolder(translationsFolder());

  /**
   * Emits whether a valid file was downloaded and stored. An invalid response, such as an HTML page, doesn't replace
   * the former file.
   */
  updateTranslations(url: string, code: string): Observable<boolean> {
    const download = async () => {
      const { data } = await exchange({ method: 'GET', baseURL: url, url: '', timeout: TIMEOUT_MS });
      if (typeof data !== 'object' || data === null || Array.isArray(data)) {
        logger.warn('Invalid language file downloaded:', code);
        return false;
      }
      await files.write(translationFile(code), JSON.stringify(data), 'utf8');
      logger.log('Valid language file downloaded:', code);
      return true;
    };
    return defer(this.createTranslationsDirectory).pipe(
      concatMap(() =>
        defer(download).pipe(
          catchError((error: unknown) => {
            logger.warn('Could not download language:', code, error);
            return of(false);
          }),
        ),
      ),
    );
  }
}
