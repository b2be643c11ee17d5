import type { OnProgress } from '@/platform/files/types';
import { HttpFailure } from './HttpFailure';

const SILENT_SECONDS = 60;

/**
 * An upload has no total timeout, only one for the time without progress. It counts only while the app is in the
 * foreground: in the background an upload continues without progress events.
 */
export async function unlessSilent<T>(upload: (onProgress: OnProgress) => Promise<T>, onProgress?: OnProgress) {
  let seconds = 0;
  let timer: ReturnType<typeof setInterval> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setInterval(() => {
      seconds += 1;
      if (seconds >= SILENT_SECONDS) reject(new HttpFailure('The upload has fallen silent', { aborted: true }));
    }, 1000);
  });
  const hear: OnProgress = (bytes, total) => {
    seconds = 0;
    onProgress?.(bytes, total);
  };
  try {
    return await Promise.race([upload(hear), silence]);
  } finally {
    clearInterval(timer);
  }
}
