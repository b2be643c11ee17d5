import { defer, firstValueFrom, from, type Observable } from 'rxjs';
import { httpClients } from '@/services/httpClients';

const client = httpClients.appliancesMicroService;

/** What the first cards are drawn from. */
type FirstCall = 'appliancesList' | 'retrievePinnedAppliances';
type AnswerTo<Call extends FirstCall> = ReturnType<(typeof client)[Call]>;

const asked = new Map<FirstCall, Promise<unknown>>();

/** Asks while the home's code is still loading. Resolves once both have been answered, or refused. */
export async function askAhead(): Promise<void> {
  for (const call of ['appliancesList', 'retrievePinnedAppliances'] as const)
    asked.set(call, firstValueFrom<unknown>(client[call]()));
  await Promise.allSettled(asked.values());
}

/** The answer that was asked for ahead, to the first who wants it. Anybody later asks anew. */
export const askFirst = <Call extends FirstCall>(call: Call): AnswerTo<Call> =>
  defer((): Observable<unknown> => {
    const answer = asked.get(call);
    asked.delete(call);
    return answer ? from(answer) : client[call]();
  }) as AnswerTo<Call>;
