import { mergeMap, race, type Observable } from 'rxjs';
import { held } from '@/app/core/held';
import { whenState } from '@/app/core/whenState';
import type { CommandPayload } from './model/CommandPayload';
import { appliancesSlice } from './state/appliancesSlice';

/** Whatever has become of the former command by then, the next one is sent: it may switch something off. */
const LONGEST_WAIT_MS = 6000;

/**
 * Posts commands once the cloud has answered the former ones to the same appliances: on a slow network the first of two
 * choices could otherwise arrive last, and win. When the app leaves the foreground they are posted at once, as nobody
 * expects them any more when it returns.
 */
export const postInTurn = <Answer>(commands: readonly CommandPayload[], post: () => Observable<Answer>) =>
  race(
    whenState((state) => commands.every((command) => appliancesSlice.selectors.isNextToSend(state, command))),
    held(LONGEST_WAIT_MS),
  ).pipe(mergeMap(post));
