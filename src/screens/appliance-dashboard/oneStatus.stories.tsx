/*
 * Shows an appliance's card and its dashboard side by side and checks that both describe the same
 * reported status with the expected words. The table of rows becomes a list of demo appliances,
 * which `beforeEach` puts into the store together with their computed statuses. The play function
 * then makes one appliance after another the active one and reads both places. Mismatches are
 * collected and reported together at the end.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { StyleSheet, View } from 'react-native';
import { expect, screen, waitFor } from 'storybook/test';
import { asPage } from '@/notifications/asPage';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import type { KuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { readValues } from '@/appliances/catalogue/readValues';
import { getApplianceStatus } from '@/appliances/model/phases/getApplianceStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { ApplianceCard } from '@/screens/home/cards/ApplianceCard';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { DashboardBody } from './DashboardBody';
import { dashboardBodies } from './model/dashboardBodies';

const { actions, selectors } = appliancesSlice;

/**
 * `onCard` and `onDashboard` are parts of the displayed text, not the whole of it. `status` holds
 * name=value pairs separated by spaces.
 */
type Row = readonly [type: string, status: string, onCard: string, onDashboard?: string];

const FAULT = 'Needs attention';
/** What an appliance reports, and the words for it. A dashboard with a missing entry uses the card's. */
const rows: readonly Row[] = [
  ['RVC', 'machMode=1 errors=00', 'Cleaning'],
  ['RVC', 'machMode=1 returnToBase=1', 'Back to the dock'],
  ['RVC', 'machMode=1 errors=04', FAULT, 'The robot needs help'],
  ['LC', 'WMmachMode=7 TDmachMode=2 TDprPhase=2', 'Drying'],
  ['LC', 'WMmachMode=2 WMprPhase=2 TDmachMode=6 TDwaterTankStatus=1', 'Empty the water tank'],
  ['AC', 'onOffStatus=1 machMode=1', 'Cooling'],
  ['AC', 'onOffStatus=1 machMode=1 errors=04', FAULT],
  ['IH', 'powerZ1=0 errors=04', FAULT, 'reports a fault'],
  ['HO', 'onOffStatus=0 windSpeed=3 errors=00 machMode=1', 'Ready'],
  ['HO', 'onOffStatus=1 windSpeed=3 errors=00 machMode=1', 'Level 3'],
  ['HO', 'onOffStatus=1 windSpeed=3 errors=04', FAULT],
  ['WH', 'onOffStatus=0 heatingStatus=2', 'Off'],
  ['WH', 'onOffStatus=1 machMode=3 heatingStatus=2', 'Removing bacteria'],
  ['WH', 'onOffStatus=1 heatingStatus=2 errors=04', FAULT],
  ['TO', 'onOffStatus=1 machMode=3', 'Paused'],
  ['TO', 'onOffStatus=1 machMode=6', FAULT],
  ['TO', 'onOffStatus=0 machMode=0', 'Off'],
  ['TO', 'onOffStatus=1 machMode=2 errors=04', 'Heating'],
  ['KT', 'onOffStatus=1 machMode=2 errors=04', 'Heating'],
  ['KT', 'onOffStatus=1 machMode=1 errors=04', FAULT],
  ['VE', 'onOffStatus=1 errors=04', FAULT],
  ['AP', 'onOffStatus=1 errors=04', FAULT],
  ['OV', 'machMode=3 prPhase=2 remainingTimeMM=20', 'Paused'],
];

/**
 * The row's index serves as `macAddress`, and the play function selects the appliance by that same
 * index. The order of `rows` can change freely, but this list must not be filtered or sorted
 * separately.
 */
const appliances = rows.map(([type, status], index) => {
  // Each pair becomes a shadow parameter: `machMode=1` ends up as `machMode: { parNewVal,
  // lastUpdate }`.
  const values = Object.entries(readValues(status));
  const lastUpdate = new Date().toISOString();
  return {
    macAddress: String(index),
    applianceTypeName: type as never,
    series: 'kivra7',
    connectivity: 'wifi',
    connectionStatus: { category: 'CONNECTED' as const },
    lastActivity: { activityStarted: lastUpdate },
    lastShadow: {
      parameters: Object.fromEntries(values.map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }])),
    },
  };
});

/**
 * Both parts follow the active appliance, so a single dispatch switches them together. Nothing is
 * drawn while no appliance is active.
 */
function CardAndDashboard() {
  const macAddress = useAppSelector(selectors.getActiveApplianceId);
  if (macAddress === null) return null;
  return (
    <>
      <View testID="card">
        <ApplianceCard macAddress={macAddress} />
      </View>
      <View testID="dashboard" style={styles.dashboard}>
        <DashboardBody />
      </View>
    </>
  );
}

const meta = {
  component: CardAndDashboard,
  parameters: { a11y: { test: 'off' } },
  decorators: [asPage],
  // The subsystems are registered before the first dispatch, so that their reducers are there to
  // take the appliances. The statuses are stored separately, because storing an appliance here
  // goes without one: each is computed from the same parameters that the row reports.
  beforeEach() {
    const store = getStore() as KuvStore;
    store.register(subsystems);
    store.dispatch(demoSlice.actions.setDemo(true));
    store.dispatch(actions.storeAppliances(appliances));
    for (const appliance of appliances) {
      const status = getApplianceStatus(undefined, appliance.lastShadow.parameters, appliance);
      store.dispatch(actions.storeApplianceStatus({ macAddress: appliance.macAddress, status }));
    }
  },
} satisfies Meta<typeof CardAndDashboard>;
export default meta;

/**
 * Splits the rows between the two stories. A type that isn't listed here falls to the household
 * story, so a new row is always checked by exactly one of them.
 */
const isOfClimate = (type: string) => ['AC', 'AP', 'HO', 'VE', 'WH'].includes(type);

/** In two stories, since each dashboard's code is loaded first. */
const sayTheSame = (isMeant: (type: string) => boolean): StoryObj<typeof meta> => ({
  async play() {
    // On a busy machine the code of a single dashboard can take longer than the words may.
    const types = appliances.map(({ applianceTypeName }) => applianceTypeName).filter(isMeant);
    // Loads the code for both places up front, so that the time limit further down is spent on the
    // words and not on loading. Types that occur in several rows are simply requested again.
    await Promise.all(types.flatMap((type) => [dashboardBodies.load(type), cardLines.load(type)]));
    const wrong: string[] = [];
    // The whole table is walked, even for one story, so that `index` stays equal to the
    // `macAddress` of the appliance. For the third row, index 2, the card must contain "Needs
    // attention" and the dashboard "The robot needs help".
    for (const [index, [type, status, onCard, onDashboard = onCard]] of rows.entries()) {
      if (!isMeant(type)) continue;
      getStore().dispatch(actions.setActiveApplianceId(String(index)));
      // A function, since `waitFor` has to read the page afresh on each attempt. A place that
      // isn't drawn yet gives undefined, which matches no expected text and so leads to another
      // attempt.
      const texts = () => ['card', 'dashboard'].map((place) => screen.queryByTestId(place)?.textContent);
      const words = [expect.stringContaining(onCard), expect.stringContaining(onDashboard)];
      // A row that still differs after 20 seconds is noted with its status and the texts found,
      // and the loop goes on. One failing row therefore doesn't hide the others.
      await waitFor(() => expect(texts()).toEqual(words), { timeout: 20_000 }).catch(() =>
        wrong.push(`${type} ${status}: ${texts().join(' | ')}`),
      );
    }
    // Comparing with an empty list, rather than checking a length, prints the failed rows in the
    // test's message.
    await expect(wrong).toEqual([]);
  },
});
export const Climate = sayTheSame(isOfClimate);
export const Household = sayTheSame((type) => !isOfClimate(type));

const styles = StyleSheet.create({ dashboard: { height: 600 } });
