import type { StartQuestion } from '@/appliances/start/askInTurn';
import { demoSlice } from '@/appliances/state/demoSlice';
import {
  showGoodNightModal,
  showGoodNightStartPopup,
  withoutLastNight,
} from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/goodnightQuestions';
import { suggestCheapHours } from '@/screens/appliance-dashboard/dashboards/energy/tariff/suggestCheapHours';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { ProgramStart } from './model/ProgramStart';
import { showBadWeatherModal, showStartReminder } from './questions/confirmation';
import { despitePlan } from './questions/despitePlan';
import { showSmartAiStartModal, showTambloVireModal, showTumblingModal } from './questions/optionNotes';
import { showDayNightModal, showSilentCycleModal } from './questions/quietAtNight';
import { showAutodoseExhausted } from './questions/showAutodoseExhausted';
import { showDWOverwriteModal } from './questions/showDWOverwriteModal';
import { showEcoDelayModal } from './questions/showEcoDelayModal';
import { showMissingSaltModal } from './questions/showMissingSaltModal';
import { showOpenDoorModal } from './questions/showOpenDoorModal';

type Question = StartQuestion<ProgramStart>;

/** Only in the demo, and while eco delay start waits to be set up. */
const forNewcomers =
  (question: Question): Question =>
  (start, asking) => {
    const state = asking.getState();
    const isNew = configSlice.selectors.getEcoStartDelayAppliances(state)?.firstConfiguration;
    return isNew || demoSlice.selectors.getIsDemoMode(state) ? question(start, asking) : start;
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

/** By the place from which a program starts: what is asked, in this order. Each question knows when it applies. */
export const startQuestions = {
  dashboard: [withoutLastNight, ...queue, suggestCheapHours],
  newDetail: queue,
  suggestion: queue,
  cycleDetail: [
    despitePlan,
    showMissingSaltModal,
    showGoodNightModal,
    showOpenDoorModal,
    showDWOverwriteModal,
    ...confirmation,
    showAutodoseExhausted,
  ],
  treskDetail: [despitePlan, showAutodoseExhausted, showGoodNightStartPopup, ...confirmation.map(forNewcomers)],
  smartAi: [despitePlan, ...confirmation],
  /** The person has come from a start, and has left its other questions behind. */
  goodnightSettings: [showAutodoseExhausted],
} satisfies Record<string, readonly Question[]>;

export type StartHost = keyof typeof startQuestions;
