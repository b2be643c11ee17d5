/*
 * Plays a change to cooling on the page of modes while it's cold outside, and checks which
 * questions come up. A real store is filled before each story, and a small epic answers the
 * request for the weather in place of the service. The stories then press the buttons as a user
 * would, and pass once the expected question is found.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { of } from 'rxjs';
import { screen, userEvent } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { AtwMachMode } from '@/appliances/model/machineModes';
import { heatPumpModes } from '../model/heatPumpModes';
import { airToWaterSlice } from '../state/airToWaterSlice';
import texts from '../texts/en.json';
import { HeatPumpModes } from './HeatPumpModesScreen';

const macAddress = 'pump';
const { retrieveWeatherForecast, setWeatherForecast } = utilsSlice.actions;

const meta = {
  component: HeatPumpModes,
  parameters: {
    slices: [appliancesSlice, demoSlice, notificationsSlice, popupsSlice, utilsSlice, loadersSlice, airToWaterSlice],
    epics: [
      requestEpic('winter', {
        on: retrieveWeatherForecast,
        // 275 K is about 2 °C, well below the 15 °C under which cooling has to be confirmed. The
        // pump's parameters contain no outdoor temperature, so the question depends on this
        // answer.
        call: () => of({ status: 200, data: { list: [{ dt: 0, main: { temp: 275 }, weather: [] }] } }),
        store: (response) => setWeatherForecast({ macAddress, response: response as never }),
      }),
    ],
  },
  decorators: [asPage],
  // Prepares a pump that is on and heats the rooms only. The English texts are needed because the
  // stories find buttons by their labels.
  beforeEach() {
    const { dispatch } = getStore();
    const { setActiveApplianceId, storeApplianceCommands, storeAppliances } = appliancesSlice.actions;
    addTexts(texts);
    const lastUpdate = '';
    const parameters = {
      onOffStatus: { parNewVal: '1', lastUpdate },
      machMode: { parNewVal: AtwMachMode.HEAT, lastUpdate },
    };
    dispatch(storeAppliances([{ macAddress, applianceTypeName: 'AW', lastShadow: { parameters } }]));
    dispatch(setActiveApplianceId(macAddress));
    // Gives each known mode a program with an empty definition, keyed by the name that starts it.
    const startProgram = Object.fromEntries(heatPumpModes.map(({ programName }) => [programName, {}]));
    dispatch(storeApplianceCommands({ applianceId: macAddress, commands: { startProgram } }));
  },
} satisfies Meta<typeof HeatPumpModes>;
export default meta;

/** The heat pump doesn't report the outdoor temperature, and its dashboard hasn't been opened. */
export const CoolingInWinter: StoryObj<typeof meta> = {
  async play() {
    // The pattern matches the description of the cooling mode, which is part of the radio button's
    // accessible name.
    await userEvent.click(await screen.findByRole('radio', { name: /Cools the rooms only/ }));
    // The search waits for the question to appear, and fails the story if it doesn't. No further
    // press follows, so the change isn't confirmed here.
    await screen.findByRole('button', { name: 'Cool anyway' });
  },
};

/** Both questions are about the same press, and none is passed over. */
export const CoolingWithoutHotWaterInWinter: StoryObj<typeof meta> = {
  async play() {
    // Now the pump heats water too and favours it, so leaving for `COOL` raises the question about
    // hot water as well as the one about the weather.
    const values = { machMode: AtwMachMode.HEAT_DHW, dhwPriorityStatus: '1', sterilizationMode: '1' };
    const parameters = Object.fromEntries(
      Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]),
    );
    // The page is already rendered when `play` runs, so these values have to reach it through the
    // store. They are stored under the same id, which is still the active appliance.
    getStore().dispatch(
      appliancesSlice.actions.storeAppliances([{ macAddress, applianceTypeName: 'AW', lastShadow: { parameters } }]),
    );
    await userEvent.click(await screen.findByRole('radio', { name: /Cools the rooms only/ }));
    // `questionBefore` returns one question per call, and hot water comes first. Confirming it
    // must not start the mode without the second question, which the next line waits for.
    await userEvent.click(await screen.findByRole('button', { name: 'Change mode' }));
    await screen.findByRole('button', { name: 'Cool anyway' });
  },
};
