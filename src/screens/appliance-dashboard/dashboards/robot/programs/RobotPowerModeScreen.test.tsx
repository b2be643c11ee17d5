import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { RobotPowerModeScreen } from './RobotPowerModeScreen';

const { actions } = appliancesSlice;

test('the page says that the robot has not taken another suction', () => {
  addTexts({ 'DS.SETTING.FAILED': 'Not confirmed' });
  const store = createKuvStore();
  store.register(subsystems);
  store.dispatch(actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'RVC' }]));
  store.dispatch(actions.setActiveApplianceId('a'));
  const parameters = { powerMode: { enumValues: ['1', '2', '3'] } };
  const commands = { settings: { setParameters: { parameters } } } as unknown as ApplianceCommands;
  store.dispatch(actions.storeApplianceCommands({ applianceId: 'a', commands }));
  const wish = { id: '1', macAddress: 'a', name: 'powerMode', value: '3' } as const;
  store.dispatch(actions.chooseSetting(wish));
  const page = (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <RobotPowerModeScreen />
    </SafeAreaInsetsContext>
  );
  const hasFailed = () => drawOnce(store, page).includes('Not confirmed');
  expect(hasFailed()).toBe(false);
  store.dispatch(actions.advanceWish({ wish, stage: 'failed' }));
  expect(hasFailed()).toBe(true);
});
