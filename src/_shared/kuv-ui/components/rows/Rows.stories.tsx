/*
 * Shows the row components in Storybook and tests how they behave under presses. The first story
 * checks that switches and rows report separately. The second checks what opens and which tab is
 * selected, comparing components that manage their own state with one that is held by its parent.
 * Spies at module level outlive a single run, so each test clears the one it uses before it
 * starts.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TypedText } from '../visuals/TypedText';
import { useRenderLabel } from '../useRenderLabel';
import { Accordion } from './Accordion';
import { AlertWithIcon } from './AlertWithIcon';
import { DefaultTabBar } from './DefaultTabBar';
import { DrawerItem } from './DrawerItem';
import { ProgramOptionRow } from './ProgramOptionRow';
import { ProgramRow } from './ProgramRow';
import { SwitchRow } from './SwitchRow';
import { Tabs } from './Tabs';

const meta = {
  component: SwitchRow,
  args: {
    text: 'Night mode',
    subtitle: 'Less noise from 22 to 7',
    iconName: 'bell',
    iconSize: 40,
    switchValue: true,
    onSwitchPress: fn(),
    bordered: false,
    withDivider: true,
  },
} satisfies Meta<typeof SwitchRow>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * Shared by the rows that can be opened, and kept apart from `onSwitchPress` so that a test can
 * tell the two kinds of press apart.
 */
const onPress = fn();

export const Settings: Story = {
  render: (args) => (
    <Box gap={8}>
      <SwitchRow {...args} />
      <SwitchRow text="Kindersicherung während des gesamten Programms" switchValue={false} switchDisabled />
      <SwitchRow text="Auto dose" description="Two litres left" switchValue bordered withDivider={false} />
      <AlertWithIcon iconName="info-circle" bottomChildren="Tap for more">
        The door is locked until the water has cooled down
      </AlertWithIcon>
      <DrawerItem title="Statistics" icon="duration" onPress={onPress} />
      <ProgramOptionRow
        title="Detergent"
        iconName="vokra317-load"
        options={[{ value: '40 ml' }]}
        showArrow
        onPress={onPress}
      />
      <ProgramRow
        programName="Cool, gentle"
        hour="07:30, 12 May"
        frequency="weekly"
        isActive
        onRowPress={onPress}
        onValueChange={args.onSwitchPress}
      />
      <ProgramRow programName="Heat" hour="18:00" startDay="Tomorrow" fromDate="12 May" isSmartSolar />
    </Box>
  ),
  // Presses two switches first and a row afterwards, because the check that no row was opened
  // needs a count of zero.
  play: async ({ args, canvas }) => {
    onPress.mockClear();
    const switches = canvas.getAllByRole('switch');
    await userEvent.click(switches[0]!);
    // Switches are numbered in the order of the page: three SwitchRows take 0 to 2, so 3 is the
    // one of "Cool, gentle". A SwitchRow added above would shift this index.
    await userEvent.click(switches[3]!);
    await expect(args.onSwitchPress).toHaveBeenCalledTimes(2);
    // Both switches were on, so each press asks for false.
    await expect(args.onSwitchPress).toHaveBeenLastCalledWith(false);
    await expect(onPress).not.toHaveBeenCalled();
    // Matches just the start, as the button's name goes on with the hour and the frequency.
    await userEvent.click(canvas.getByRole('button', { name: /^Cool/ }));
    await expect(onPress).toHaveBeenCalledOnce();
  },
};

/**
 * Holds the state that Accordion leaves to its parent.
 */
function Question({ title, ...props }: { title: string; hideContent?: boolean; noRight?: boolean }) {
  const [open, setOpen] = useState(false);
  return (
    <Accordion
      {...props}
      open={open}
      onPress={() => setOpen(!open)}
      header={<TypedText style={{ padding: 12, paddingRight: 48 }}>{title}</TypedText>}
      content={<TypedText style={{ padding: 12 }}>Clean the filter once a month.</TypedText>}
    />
  );
}

const pages = ['Week', 'Month', 'Jahresübersicht'];
const onTabPress = fn();

function Pages() {
  const [index, setIndex] = useState(0);
  const renderLabel = useRenderLabel();
  // The title doubles as the key, which lets `jumpTo` find the index again through `indexOf`. The
  // titles must therefore stay distinct.
  const routes = pages.map((title) => ({ key: title, title }));
  return (
    <DefaultTabBar
      navigationState={{ index, routes }}
      jumpTo={(key) => setIndex(pages.indexOf(key))}
      renderLabel={renderLabel}
    />
  );
}

const tabs = {
  tabHeaders: pages.map((title) => ({ title })),
  renderTabHeader: (title: string, isSelected: boolean) => (
    <TypedText type={isSelected ? 'DESCRIPTION_BOLD' : 'DESCRIPTION'} color={isSelected ? colors.veniceBlu : undefined}>
      {title}
    </TypedText>
  ),
  renderContent: (index: number) => <TypedText style={{ padding: 24 }}>{`All of it: ${pages[index]}`}</TypedText>,
  onTabPress,
};

/**
 * The first Tabs has no `currentTabIndex` and moves by itself, while the second is fixed to 1.
 * Pages keeps its index in its own state.
 */
export const Opening: Story = {
  render: () => (
    <Box gap={16}>
      <Question title="How do I clean it?" />
      <Question title="Nothing to open" hideContent />
      <Box height={160}>
        <Tabs {...tabs} />
      </Box>
      <Box height={160}>
        <Tabs {...tabs} currentTabIndex={1} />
      </Box>
      <Pages />
    </Box>
  ),
  play: async ({ canvas }) => {
    onTabPress.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'How do I clean it?' }));
    await expect(canvas.getByText(/once a month/)).toBeVisible();

    // In page order: the Tabs that moves freely, the one fixed to "Month", and the bar of Pages.
    const [free, held, bar] = canvas.getAllByRole('tab', { name: 'Week' });
    await userEvent.click(canvas.getAllByRole('tab', { name: 'Month' })[0]!);
    // Two matches: the free Tabs has just moved to "Month", and the held one was there from the
    // beginning.
    await expect(canvas.getAllByText('All of it: Month')).toHaveLength(2);
    await expect(free).toHaveAttribute('aria-selected', 'false');
    // The parent component hasn't changed the selected tab.
    await userEvent.click(held!);
    // The press is reported with index 0, although the selection stays where it was.
    await expect(onTabPress).toHaveBeenLastCalledWith(0);
    await expect(held).toHaveAttribute('aria-selected', 'false');
    // Pages starts at index 0 and wasn't touched, so presses in the other two must leave it on
    // "Week".
    await expect(bar).toHaveAttribute('aria-selected', 'true');
  },
};
