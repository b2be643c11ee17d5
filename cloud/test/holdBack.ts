import { delayWhen, ReplaySubject, tap } from 'rxjs';
import { onTestFinished, vi } from 'vitest';
import { env } from '@/app/core/rootConfig';
import { HttpService } from '@/services/HttpService';

/**
 * Holds back what the cloud has answered to a request, such as "GET configuration/unit-measure", until `release` is
 * called. `answered` notes each answer. What is asked after the first one isn't held back, as a change may read before it
 * writes.
 */
export function holdBack(held: string) {
  const released = new ReplaySubject<void>();
  const answered = vi.fn<() => void>();
  const http = HttpService.getInstance();
  const ask = http.request$.bind(http);
  const slow = vi.spyOn(http, 'request$').mockImplementation((...request) => {
    const [method, baseURL, url] = request;
    if (`${method} ${baseURL}${url}`.replace(env.API_URL, '') !== held) return ask(...request);
    const answer = ask(...request).pipe(tap(answered));
    return answered.mock.calls.length > 0 ? answer : answer.pipe(delayWhen(() => released));
  });
  onTestFinished(() => slow.mockRestore());
  return { answered, release: () => released.next() };
}
