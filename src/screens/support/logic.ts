/*
 * Gathers the state slices and epics of support, the chatbot and the installers into one `Logic`
 * value. A new slice or epic of these areas has to be listed here to be part of it.
 */
import type { Logic } from '@/app/core/Subsystem';
import { chatbotEpics } from './problem-analysis/chatbotEpics';
import { chatbotSlice } from './problem-analysis/state/chatbotSlice';
import { installerEpics } from './remote-monitoring/installerEpics';
import { installersSlice } from './remote-monitoring/state/installersSlice';
import { supportSlice } from './state/supportSlice';
import { supportEpics } from './supportEpics';

export const logic: Logic = {
  slices: [supportSlice, chatbotSlice, installersSlice],
  epics: [...supportEpics, ...chatbotEpics, ...installerEpics],
};
