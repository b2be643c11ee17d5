/*
 * Stories that double as browser tests of the dashboard's frame. They cover the bar with its
 * wheel, the power switch that ignores presses just after it has changed, buttons that ignore
 * presses after a note has moved them, and the scroll to a new fault. Several depend on real time,
 * so their pauses are part of what they test. The mocks `onChoose` and `toggle` are shared by the
 * module, and the last three stories use the appliances in the store.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { expect, fn, screen, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { applianceTab, helpTab, powerTab, programsTab, tab, wheelTab } from '../../menus/model/commonTabs';
import { Note } from '../../components/Note';
import { PlaceNotice } from '../../dashboards/heat-pumps/thermostats/PlaceNotice';
import type { ActionWheelItem } from '../model/ActionWheelItem';
import { ActionButtonWheel } from './ActionButtonWheel';
import { DashboardContainer } from './DashboardContainer';
import { DashboardTabBar } from './DashboardTabBar';

const meta: Meta = { title: 'Dashboard/Frame' };
export default meta;

/**
 * The fourth entry is disabled, which the first story relies on.
 */
const features: ActionWheelItem[] = [
  { navigation: 'Wardrobe', svg: 'icon.wash.cabinet', title: 'LAUNDRY_MENU.WARDROBE' },
  { navigation: 'SnapAndWash', svg: 'IconVisibilityOn', title: 'LAUNDRY_MENU.SNAP_AND_WASH' },
  { navigation: 'GuidedWashing', svg: 'IconWandSpecialFeature', title: 'LAUNDRY_MENU.GUIDED_WASHING' },
  { navigation: 'JollyCycleList', svg: 'icon.cross.diamond', title: 'LAUNDRY_MENU.STAR_CYCLE', disabled: true },
  { navigation: 'GarmentLabelScan', svg: 'IconInventory', title: 'LAUNDRY_MENU.LABEL_SCAN' },
];

const tabs = [
  applianceTab('IconApplianceWM'),
  programsTab('AllPrograms'),
  wheelTab('IconWandSpecialFeature', features),
  helpTab({ withRedDot: true }),
  tab('MORE', 'IconCommonMore', 'WASHING_CMD&CTRL.DASHBOARD_MENU.MORE', { withBlueDot: true }),
];

const onChoose = fn();

function FullBar() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={{ height: 160 }}>
      <DashboardTabBar
        data={tabs}
        selected="ApplianceDashboard"
        isShown
        onPress={(item) => setIsOpen(!!item.menuElements)}
      />
      <ActionButtonWheel visible={isOpen} items={features} onChoose={onChoose} closeAction={() => setIsOpen(false)} />
    </View>
  );
}

export const BarAndWheel: StoryObj = {
  render: () => <FullBar />,
  // Clicks the disabled entry first, then an enabled one. Choosing doesn't close the wheel here,
  // as `onChoose` is a mock, so the ground is still there to be clicked afterwards.
  async play({ canvas, userEvent }) {
    await userEvent.click(canvas.getByTestId('ACTION_BUTTON'));
    await userEvent.click(await screen.findByTestId('wheel-JollyCycleList'));
    await userEvent.click(screen.getByTestId('wheel-Wardrobe'));
    // Compares the whole list of calls, so a call from the disabled entry would fail it as well.
    await expect(onChoose.mock.calls).toEqual([[features[0]]]);
    await userEvent.click(screen.getByTestId('wheel-ground'));
    await waitFor(() => expect(screen.queryByTestId('close-wheel')).toBeNull());
  },
};

const toggle = fn();

function PowerBar() {
  // Undefined until the first report, and meanwhile the bar has no power button at all.
  const [isOn, setIsOn] = useState<boolean>();
  const power = isOn === undefined ? [] : [powerTab({ isOn, isWaiting: false }, toggle)];
  return (
    <>
      <ActionButton label="It reports on" onPress={() => setIsOn(true)} testID="on" />
      <ActionButton label="It reports off" onPress={() => setIsOn(false)} testID="off" />
      <View style={{ height: 160 }}>
        <DashboardTabBar
          data={[applianceTab('IconApplianceWM'), ...power]}
          selected="ApplianceDashboard"
          isShown
          onPress={(item) => item.onPress?.()}
        />
      </View>
    </>
  );
}

const pass = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const nextFrame = () => new Promise(requestAnimationFrame);

export const PowerSwitch: StoryObj = {
  render: () => <PowerBar />,
  async play({ canvas }) {
    // At once, also on a busy machine.
    const press = async (name: string) => canvas.getByTestId(name).click();
    // Presses again on each retry until one gets through, as the moment when the switch accepts
    // presses isn't fixed. It needs a cleared `toggle`, or an earlier call would satisfy it at
    // once.
    const pressUntilItCounts = () =>
      waitFor(async () => {
        await press('ACTION_BUTTON');
        await expect(toggle).toHaveBeenCalled();
      });

    // It comes into a bar that has long been there.
    toggle.mockClear();
    await pass(500);
    await press('on');
    // Follows the report without a pause, so the switch has only just appeared and the press must
    // be ignored.
    await press('ACTION_BUTTON');
    await expect(toggle).not.toHaveBeenCalled();
    await pressUntilItCounts();

    // It reports twice during a press elsewhere, which ends between the moments when both can have been seen.
    toggle.mockClear();
    // Sent to the window without a matching release, so a press counts as going on until
    // `pointerup` is sent below.
    window.dispatchEvent(new Event('pointerdown'));
    await press('off');
    await pass(100);
    // Started before `on` is pressed but awaited after it, so the pointer is still down when the
    // second report comes. The release follows after two frames and 290 ms.
    const release = nextFrame()
      .then(nextFrame)
      .then(() => pass(290))
      .then(() => window.dispatchEvent(new Event('pointerup')));
    await press('on');
    await release;
    await pass(200);
    // Proves that the switch doesn't stay covered once the press has ended.
    await pressUntilItCounts();
  },
};

/**
 * The note appears between the two buttons, so showing or hiding it moves Start while the remote
 * button stays where it is.
 */
function NotedDashboard({ children }: { children: ReactNode }) {
  const [isOff, setIsOff] = useState(false);
  return (
    <Box height={600}>
      <StoryStack>
        <DashboardContainer>
          <ActionButton label="Remote control" onPress={() => setIsOff(!isOff)} testID="remote" />
          {isOff && children}
          <ActionButton label="Start" onPress={toggle} testID="start" />
        </DashboardContainer>
      </StoryStack>
    </Box>
  );
}

export const WhatANoteHasMovedTakesNoPresses: StoryObj = {
  render: () => (
    <NotedDashboard>
      <Note
        title="APPLIANCE_DASHBOARD.REMOTE_CONTROL_OFF_TITLE"
        description="APPLIANCE_DASHBOARD.REMOTE_CONTROL_OFF_DESCRIPTION"
      />
    </NotedDashboard>
  ),
  async play({ canvas, userEvent }) {
    // Asks the browser what lies at the centre of the Start button. Anything laid over it makes
    // this false, even though the button itself is still in place and enabled.
    const canBeHit = () => {
      const start = canvas.getByTestId('start');
      const { left, top, width, height } = start.getBoundingClientRect();
      return start.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    };
    // The first click shows the note and the second hides it; Start moves both times, so both must
    // block it.
    for (const _ of ['it comes', 'it goes']) {
      await waitFor(() => expect(canBeHit()).toBe(true));
      await userEvent.click(canvas.getByTestId('remote'));
      // Checked without waiting, as the block has to be there as soon as the layout has changed.
      await expect(canBeHit()).toBe(false);
    }
    await waitFor(() => expect(canBeHit()).toBe(true));

    // What flickers, such as a loose contact, keeps nobody from stopping the appliance.
    const flicker = setInterval(() => canvas.getByTestId('remote').click(), 200);
    await waitFor(() => expect(canBeHit()).toBe(false));
    await waitFor(() => expect(canBeHit()).toBe(true), { timeout: 5000 }).finally(() => clearInterval(flicker));
  },
};

/**
 * Repeats the play function of the story before with a note that reads the appliance from the
 * store, in place of one with fixed texts.
 */
export const NorDoesWhatAHeatPumpsNoteHasMoved: StoryObj = {
  ...WhatANoteHasMovedTakesNoPresses,
  parameters: { slices: [appliancesSlice] },
  async beforeEach() {
    // It can be reached, and is off.
    const pump = { macAddress: 'a', applianceTypeName: 'AW', connectionStatus: { category: 'CONNECTED' } } as const;
    getStore().dispatch(appliancesSlice.actions.storeAppliances([pump]));
    // Makes the stored pump the active appliance, under the same address it was stored with.
    getStore().dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
    // Until then the flickering of the story before counts.
    await pass(1100);
  },
  render: () => (
    <NotedDashboard>
      <PlaceNotice />
    </NotedDashboard>
  ),
};

export const ShowsANewFaultToWhoeverHasScrolledDown: StoryObj = {
  parameters: { slices: [appliancesSlice] },
  render: () => (
    <Box height={600}>
      <StoryStack>
        <DashboardContainer>
          <View testID="top" style={{ height: 2000 }} />
        </DashboardContainer>
      </StoryStack>
    </Box>
  ),
  async play({ canvas }) {
    const { storeAppliances, setActiveApplianceId, updateShadow } = appliancesSlice.actions;
    const { dispatch } = getStore();
    dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'DW' }]));
    dispatch(setActiveApplianceId('a'));
    const top = canvas.getByTestId('top');
    const isInSight = () => top.getBoundingClientRect().top >= 0;
    // Scrolls down first and checks that the top is out of sight, so that a later return to the
    // top can only come from the report. The view is 2000 high in a box of 600, which leaves
    // enough to scroll.
    async function report(parNewVal: string) {
      top.scrollIntoView({ block: 'end' });
      await expect(isInSight()).toBe(false);
      dispatch(updateShadow({ macAddress: 'a', data: { errors: { parNewVal, lastUpdate: '' } } }));
    }
    // None of these has been reported before in this story, so each one must scroll up.
    for (const more of ['unknown', '08', '0A']) {
      await report(more);
      await waitFor(() => expect(isInSight()).toBe(true));
    }
    // One of them ends, and comes and goes.
    for (const known of ['08', '0A', '00', '08']) {
      await report(known);
      // Gives a wrong scroll time to happen; checked at once, the test would pass even if one were
      // about to come.
      await pass(100);
      await expect(isInSight()).toBe(false);
    }
  },
};
