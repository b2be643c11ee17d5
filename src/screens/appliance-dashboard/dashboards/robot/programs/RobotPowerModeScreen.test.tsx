/*
 * Renders the power mode page to markup with a real store, and checks which suctions are greyed
 * out and when a failed change is reported. `open` fills the store with one connected robot and
 * returns it together with `draw`, so that a test can dispatch between two drawings.
 */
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

function open(setParameters: object) {
  const store = createKuvStore();
  store.register(subsystems);
  // If the robot were out of reach, the picker would offer no mode at all and the counts below
  // would all be 3.
  const connectionStatus = { category: 'CONNECTED' } as const;
  store.dispatch(actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'RVC', connectionStatus }]));
  store.dispatch(actions.setActiveApplianceId('a'));
  const commands = { settings: { setParameters } } as unknown as ApplianceCommands;
  store.dispatch(actions.storeApplianceCommands({ applianceId: 'a', commands }));
  const page = (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <RobotPowerModeScreen />
    </SafeAreaInsetsContext>
  );
  return { store, draw: () => drawOnce(store, page) };
}

// The list names two of the three modes, which leaves one grey, while the range from 1 to 3 covers
// them all. Without `parameters` the page uses its own fallback, which allows every mode.
test.each([
  [{ parameters: { powerMode: { typology: 'enum', enumValues: ['1', '3'] } } }, 1],
  [{ parameters: { powerMode: { typology: 'range', minimumValue: 1, maximumValue: 3 } } }, 0],
  [{ ancillaryParameters: {} }, 0],
])('with the settings %j so many suctions are greyed out: %i', (setParameters, count) => {
  const tiles = open(setParameters)
    .draw()
    .match(/<[^>]*role="radio"[^>]*>/g);
  expect(tiles).toHaveLength(3);
  expect(tiles?.filter((tile) => tile.includes('opacity:0.5'))).toHaveLength(count);
});

test('the page says that the robot has not taken another suction', () => {
  addTexts({ 'DS.SETTING.FAILED': 'Not confirmed' });
  const { store, draw } = open({});
  const wish = { id: '1', macAddress: 'a', name: 'powerMode', value: '3' } as const;
  store.dispatch(actions.chooseSetting(wish));
  // A change that was just chosen is still pending, so the message may appear only after the stage
  // 'failed'.
  expect(draw()).not.toContain('Not confirmed');
  store.dispatch(actions.advanceWish({ wish, stage: 'failed' }));
  expect(draw()).toContain('Not confirmed');
});
