/*
 * Registers the drink assistant with the app: its screens, its logic and what it contributes to
 * the session, the main view and the widgets. Screens and epics are behind dynamic imports and
 * load when first needed. The slice and DrinkAlarm are imported directly, because the
 * contributions refer to them at once.
 */
import { lastingChoices } from '@/account/session/lastingChoices';
import type { Subsystem } from '@/app/core/Subsystem';
import { mainViewSlots } from '@/session/delayed/slots';
import { widgetFacts } from '@/app/frame/widgets/model/widgetFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { DrinkAlarm } from './components/DrinkAlarm';
import { drinkTimersSlice } from './state/drinkTimersSlice';

/**
 * The four question screens live in one module. Repeated calls are cheap, as a module that has
 * been imported is not evaluated again.
 */
const choices = () => import('./DrinkChoiceScreen');

/**
 * The 'drinkTimers' under logic and lastingChoices is the name given in drinkTimersSlice, so a
 * renaming has to cover all of them.
 */
export const drinks: Subsystem = {
  name: 'drinks',
  // The open refrigerator; none if the widget has opened the assistant.
  subject: { activeAppliance: (state) => !!appliancesSlice.selectors.getActiveAppliance(state) },
  logic: { slices: ['drinkTimers'], load: async () => (await import('./logic')).logic },
  brings: [
    lastingChoices.with({ drinkTimers: ['timers'] }),
    mainViewSlots.with({ DrinkAlarm }),
    widgetFacts.with({ hasDrinkTimers: drinkTimersSlice.selectors.hasDrinkTimers }),
  ],
  screens: {
    CoolingTechnologySelection: {
      load: async () => (await import('./CoolingTechnologyScreen')).CoolingTechnologySelection,
    },
    SmartDrinkType: { load: async () => (await choices()).SmartDrinkType },
    SmartDrinkContainer: { load: async () => (await choices()).SmartDrinkContainer },
    SmartDrinkCapacity: { load: async () => (await choices()).SmartDrinkCapacity },
    SmartDrinkTemperature: { load: async () => (await choices()).SmartDrinkTemperature },
    SmartDrinkSuggestedTime: {
      load: async () => (await import('./SmartDrinkSuggestedTimeScreen')).SmartDrinkSuggestedTime,
    },
    SmartDrinkTimers: { load: async () => (await import('./SmartDrinkTimersScreen')).SmartDrinkTimers },
  },
};
