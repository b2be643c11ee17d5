import { firstValueFrom } from 'rxjs';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { httpClients } from '@/services/httpClients';
import { FileUpload } from '@/services/model/FileUpload';
import { PRINTED } from '../model/dayOf';
import { getDateString } from '../model/receiptDates';

const READ_MS = 8000;

async function datesOn(path: string): Promise<string[]> {
  const photo = new FileUpload({ path, fieldName: 'image', mimeType: 'image/jpeg' });
  const answer = await promiseWithTimeout(
    firstValueFrom(httpClients.utilityMicroService.readReceiptDates(photo)),
    READ_MS,
  );
  return (answer?.data.dates ?? []).flatMap((date) => (PRINTED.test(date) && getDateString(date)) || []);
}

/** The dates recognized on the pictures of a receipt; empty if none, and then the person enters the date. */
export async function recogniseDates(paths: readonly string[]): Promise<string[]> {
  const dates = await Promise.all(paths.map((path) => datesOn(path).catch(() => [])));
  return [...new Set(dates.flat())];
}
