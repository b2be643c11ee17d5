import { defer, firstValueFrom, from, type Observable } from 'rxjs';
import { firstClients } from '@/services/firstClients';

const client = firstClients.appliancesMicroService;

/** The requests that the first cards need. */
type FirstCall = 'appliancesList' | 'retrievePinnedAppliances';
type AnswerTo<Call extends FirstCall> = ReturnType<(typeof client)[Call]>;

const asked = new Map<FirstCall, Promise<unknown>>();

/** Sends these requests while the home's code is still loading. Resolves when both have ended, also with errors. */
export async function askAhead(): Promise<void> {
  for (const call of ['appliancesList', 'retrievePinnedAppliances'] as const)
    asked.set(call, firstValueFrom<unknown>(client[call]()));
  await Promise.allSettled(asked.values());
}

/** Returns the prefetched response to the first caller. Later callers send a new request. */
export const askFirst = <Call extends FirstCall>(call: Call): AnswerTo<Call> =>
  defer((): Observable<unknown> => {
    const answer = asked.get(call);
    asked.delete(call);
    return answer ? from(answer) : client[call]();
  }) as AnswerTo<Call>;
