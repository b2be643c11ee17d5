import { lastingChoices } from '@/account/session/lastingChoices';
import type { Subject } from '@/app/core/Subject';
import type { Subsystem } from '@/app/core/Subsystem';
import { mainViewSlots } from '@/session/delayed/slots';
import { widgetFacts } from '@/app/frame/widgets/model/widgetFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { DrinkAlarm } from './components/DrinkAlarm';
import { drinkTimersSlice } from './state/drinkTimersSlice';

const choices = () => import('./DrinkChoiceScreen');
/** The open refrigerator; none if the widget has opened the assistant. */
const subject: Subject = { activeAppliance: (state) => !!appliancesSlice.selectors.getActiveAppliance(state) };

export const drinks: Subsystem = {
  name: 'drinks',
  logic: { slices: ['drinkTimers'], load: async () => (await import('./logic')).logic },
  brings: [
    lastingChoices.with({ drinkTimers: ['timers'] }),
    mainViewSlots.with({ DrinkAlarm }),
    widgetFacts.with({ hasDrinkTimers: drinkTimersSlice.selectors.hasDrinkTimers }),
  ],
  screens: {
    CoolingTechnologySelection: {
      load: async () => (await import('./CoolingTechnologyScreen')).CoolingTechnologySelection,
      subject,
    },
    SmartDrinkType: { load: async () => (await choices()).SmartDrinkType, subject },
    SmartDrinkContainer: { load: async () => (await choices()).SmartDrinkContainer, subject },
    SmartDrinkCapacity: { load: async () => (await choices()).SmartDrinkCapacity, subject },
    SmartDrinkTemperature: { load: async () => (await choices()).SmartDrinkTemperature, subject },
    SmartDrinkSuggestedTime: {
      load: async () => (await import('./SmartDrinkSuggestedTimeScreen')).SmartDrinkSuggestedTime,
      subject,
    },
    SmartDrinkTimers: { load: async () => (await import('./SmartDrinkTimersScreen')).SmartDrinkTimers, subject },
  },
};
