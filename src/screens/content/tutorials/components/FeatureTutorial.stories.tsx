import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { TutorialsContext } from '@/app/frame/tutorials/useTutorials';
import { ACTutorials } from '@/screens/appliance-dashboard/dashboards/climate/tutorials/ACTutorials';
import { WASHTutorials } from '@/screens/appliance-dashboard/dashboards/laundry/tutorials/WASHTutorials';
import { MWTutorials } from '@/screens/appliance-dashboard/dashboards/ovens/tutorials/MWTutorials';

const done = [{ name: 'MW_Dashboard_tutorial', tutorialDone: true }];
const memory = { getDoneTutorials: () => done, setTutorialDone: fn(async () => {}), subscribe: () => () => {} };

export default { title: 'Content/Feature tutorials' } satisfies Meta;

export const Microwave: StoryObj = { render: () => <MWTutorials isVisible /> };

export const AirConditioner: StoryObj = { render: () => <ACTutorials isVisible type="dashboard" /> };

export const OnlyWhatIsNew: StoryObj = {
  render: () => (
    <TutorialsContext value={memory}>
      <MWTutorials isVisible />
      <WASHTutorials isVisible type="smart_solar" />
    </TutorialsContext>
  ),
  play: async () => {
    await screen.findByRole('dialog', { name: 'Energy has cheap hours' });
    await expect(screen.getAllByTestId('tutorial')).toHaveLength(1);
    await userEvent.click(screen.getByRole('button', { name: 'Close' }));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    await expect(memory.setTutorialDone.mock.calls).toEqual([['WASH_smart_solar']]);
  },
};
