import type { StartQuestion } from '@/appliances/start/askInTurn';
import { demoSlice } from '@/appliances/state/demoSlice';
import {
  showGoodNightModal,
  withoutLastNight,
} from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/goodnightQuestions';
import { suggestCheapHours } from '@/screens/appliance-dashboard/dashboards/energy/tariff/suggestCheapHours';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { ProgramStart } from './model/ProgramStart';
import { showBadWeatherModal, showStartReminder } from './questions/confirmation';
import { despitePlan } from './questions/despitePlan';
import { ifStillFree } from './questions/ifStillFree';
import { showSmartAiStartModal, showTambloVireModal, showTumblingModal } from './questions/optionNotes';
import { showDayNightModal, showSilentCycleModal } from './questions/quietAtNight';
import { showAutodoseExhausted } from './questions/showAutodoseExhausted';
import { showDWOverwriteModal } from './questions/showDWOverwriteModal';
import { showEcoDelayModal } from './questions/showEcoDelayModal';
import { showMissingSaltModal } from './questions/showMissingSaltModal';
import { showOpenDoorModal } from './questions/showOpenDoorModal';
import { subjectOf } from './subjectOf';

type Question = StartQuestion<ProgramStart>;

/**
 * Asks the question only in the demo, or as long as eco delay start hasn't been set up. Before a program that runs empty
 * everybody is asked.
 */
const forNewcomers =
  (question: Question): Question =>
  (start, asking) => {
    const state = asking.getState();
    const isNew = configSlice.selectors.getEcoStartDelayAppliances(state)?.firstConfiguration;
    const isAsked = isNew || demoSlice.selectors.getIsDemoMode(state) || subjectOf(start, asking).isCare;
    return isAsked ? question(start, asking) : start;
  };

const confirmation = [showBadWeatherModal, showStartReminder];

const queue = [
  despitePlan,
  showGoodNightModal,
  showEcoDelayModal,
  showSilentCycleModal,
  showOpenDoorModal,
  showTambloVireModal,
  showSmartAiStartModal,
  showMissingSaltModal,
  showDayNightModal,
  showAutodoseExhausted,
  showTumblingModal,
  showDWOverwriteModal,
  ...confirmation,
];

/** The questions by the screen that starts a program, in order. Each question decides itself whether it applies. */
export const startQuestions = {
  dashboard: [withoutLastNight, ...queue, suggestCheapHours, ifStillFree],
  newDetail: [...queue, ifStillFree],
  suggestion: [...queue, ifStillFree],
  cycleDetail: [
    despitePlan,
    showMissingSaltModal,
    showGoodNightModal,
    showOpenDoorModal,
    showDWOverwriteModal,
    ...confirmation,
    showAutodoseExhausted,
    ifStillFree,
  ],
  treskDetail: [despitePlan, showAutodoseExhausted, showGoodNightModal, ...confirmation.map(forNewcomers), ifStillFree],
  smartAi: [despitePlan, ...confirmation, ifStillFree],
  /** Opened in the middle of a start, whose other questions have already been answered. */
  goodnightSettings: [showAutodoseExhausted, ifStillFree],
} satisfies Record<string, readonly Question[]>;

export type StartHost = keyof typeof startQuestions;
