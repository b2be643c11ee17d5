/*
 * Keeps a single status for the sending of problem events, which is WAIT until another one is set.
 * Since there is one field for all requests, it tells of whichever request set it last.
 */
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { ProblemAnalysisStatus } from '../model/ProblemAnalysisStatus';

export const CHATBOT_STATE_KEY = 'chatbot';

const initialState: { sendEventToEudataStatus: ProblemAnalysisStatus } = {
  sendEventToEudataStatus: ProblemAnalysisStatus.WAIT,
};

/** The hand-over of a problem to the customer care's chatbot. */
export const chatbotSlice = defineSlice({
  name: CHATBOT_STATE_KEY,
  initialState,
  reducers: {
    sendEventToEudata: request<object>(),
    setSendEventToEudataStatus: settersOf<typeof initialState>()('sendEventToEudataStatus'),
  },
  selectors: { getSendEventDataToEurodataStatus: (state) => state.sendEventToEudataStatus },
});
