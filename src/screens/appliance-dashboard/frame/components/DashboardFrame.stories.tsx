import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import { expect, fn, screen, waitFor } from 'storybook/test';
import { applianceTab, helpTab, programsTab, tab, wheelTab } from '../../menus/model/commonTabs';
import type { ActionWheelItem } from '../model/ActionWheelItem';
import { ActionButtonWheel } from './ActionButtonWheel';
import { DashboardTabBar } from './DashboardTabBar';

const meta: Meta = { title: 'Dashboard/Frame' };
export default meta;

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
  async play({ canvas, userEvent }) {
    await userEvent.click(canvas.getByTestId('ACTION_BUTTON'));
    await userEvent.click(await screen.findByTestId('wheel-JollyCycleList'));
    await userEvent.click(screen.getByTestId('wheel-Wardrobe'));
    await expect(onChoose.mock.calls).toEqual([[features[0]]]);
    await userEvent.click(screen.getByTestId('wheel-ground'));
    await waitFor(() => expect(screen.queryByTestId('close-wheel')).toBeNull());
  },
};
