import type { OnProgress } from '@/platform/files/types';
import { HttpFailure } from './HttpFailure';

const SILENT_SECONDS = 60;

/**
 * An upload or a download has no total timeout, only one for the time without progress: without a network a phone would
 * wait for days. It counts only while the app is in the foreground, as there are no progress events in the background.
 */
export async function unlessSilent<T>(
  transfer: (onProgress: OnProgress, signal: AbortSignal) => Promise<T>,
  onProgress?: OnProgress,
) {
  const ending = new AbortController();
  let seconds = 0;
  let timer: ReturnType<typeof setInterval> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setInterval(() => {
      seconds += 1;
      if (seconds < SILENT_SECONDS) return;
      reject(new HttpFailure('The transfer has fallen silent', { aborted: true }));
      ending.abort();
    }, 1000);
  });
  const hear: OnProgress = (bytes, total) => {
    seconds = 0;
    onProgress?.(bytes, total);
  };
  try {
    return await Promise.race([transfer(hear, ending.signal), silence]);
  } finally {
    clearInterval(timer);
  }
}
