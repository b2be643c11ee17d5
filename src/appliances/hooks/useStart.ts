import { use, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useNotification } from '@/notifications/useNotification';
import { askInTurn, CANCEL, type StartQuestion, type Wanted } from '../start/askInTurn';
import { popupsUntil } from '../start/popupsUntil';
import { appliancesSlice } from '../state/appliancesSlice';
import { useMacAddress } from './useMacAddress';

interface Road<Start> {
  questions?: readonly StartQuestion<Start>[];
  /** Called once with the start, as the questions may have changed it. */
  send: (start: Start) => void;
  /** By default the open appliance. */
  macAddress?: string;
}

const isOnItsWay = (state: AppState, macAddress: string) =>
  appliancesSlice.selectors.getCommandUnderWayOf(state, macAddress)?.commandName === 'startProgram';

/**
 * Use it for every start: it waits for the programs, if `start` gets a function, asks the questions one after the other,
 * and then sends once. Further presses are ignored until that has ended. Leaving the page or the appliance cancels.
 */
export function useStart<Start>({ questions = [], send, macAddress: named }: Road<Start>) {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const notifications = useNotification();
  const tellReason = use(TellReasonContext);
  const macAddress = useMacAddress(named);
  const isSending = useAppSelector((state) => isOnItsWay(state, macAddress));
  const [isAsking, setIsAsking] = useState(false);
  const attempt = useRef<AbortController>(undefined);

  // A layout effect also ends when a page of another appliance covers this one: the answer would start that one.
  useLayoutEffect(() => () => attempt.current?.abort(), [macAddress]);

  async function start(wanted: Wanted<Start>) {
    if (attempt.current || isOnItsWay(store.getState(), macAddress)) return;
    // Pressed in a popup that still lies above a page of another appliance.
    if (!named && (appliancesSlice.selectors.getActiveApplianceId(store.getState()) ?? '') !== macAddress) return;
    attempt.current = new AbortController();
    const left = attempt.current.signal;
    const popup = popupsUntil(left, notifications);
    const asking = { macAddress, dispatch, getState: () => store.getState(), popup, tellReason };
    setIsAsking(true);
    const agreed = await askInTurn(questions, wanted, asking, left);
    attempt.current = undefined;
    setIsAsking(false);
    if (agreed !== CANCEL) send(agreed);
  }

  return { start: (wanted: Wanted<Start>) => void start(wanted), isStarting: isAsking || isSending };
}
