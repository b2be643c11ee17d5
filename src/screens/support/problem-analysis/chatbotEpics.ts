/*
 * Sends a problem event to the utility service four seconds after it was requested and stores the
 * progress as a status in the chatbot slice. Once an event is sent, WAIT is stored, then SUCCESS
 * on a response, or FAIL through the epic's failure handler.
 */
import { map, mergeMap, startWith, Subject, takeUntil, timer } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { httpClients } from '@/services/httpClients';
import { ProblemAnalysisStatus } from './model/ProblemAnalysisStatus';
import { chatbotSlice } from './state/chatbotSlice';

const { sendEventToEudata, setSendEventToEudataStatus: setStatus } = chatbotSlice.actions;

const HOLD_MS = 4000;

/** Delayed events don't cancel each other. Only sending one cancels the previous one's pending request. */
const nextIsSent = new Subject<void>();

function send(event: object) {
  // Has to come before the new request subscribes to the same subject, or takeUntil would end the
  // new request along with the previous one.
  nextIsSent.next();
  return httpClients.utilityMicroService.sendEventToEudata(event).pipe(
    map(() => setStatus(ProblemAnalysisStatus.SUCCESS)),
    startWith(setStatus(ProblemAnalysisStatus.WAIT)),
    takeUntil(nextIsSent),
  );
}

const sendEventToEudataEpic = defineEpic(
  'sendEventToEudataEpic',
  sendEventToEudata,
  'sideBySide',
  ({ payload }) => untilSessionEnds(timer(HOLD_MS).pipe(mergeMap(() => send(payload)))),
  { failureText: 'Uncaught error in sendEventToEudataEpic:', onFailure: () => [setStatus(ProblemAnalysisStatus.FAIL)] },
);

export const chatbotEpics = [sendEventToEudataEpic];
