import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { OnProgress } from '@/platform/files/types';
import { unlessSilent } from './unlessSilent';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a slow upload continues, one without progress is cancelled', async () => {
  let hear!: OnProgress;
  const ended = vi.fn<(error: Error) => void>();
  const upload = unlessSilent((onProgress) => {
    hear = onProgress;
    return new Promise(() => {});
  });
  upload.catch(ended);
  for (let bytes = 0; bytes < 5; bytes += 1) {
    await vi.advanceTimersByTimeAsync(50_000);
    hear(bytes, 5);
  }
  expect(ended).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ended).toHaveBeenCalledOnce();
});
