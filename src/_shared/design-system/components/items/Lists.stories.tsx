/*
 * Shows the containers of `List` filled with rows and tests what they add to them: leaving out
 * hidden rows, swiping, and reordering by drag or keyboard. `Choices` and `Notices` hold the state
 * that their rows need to change. The plays drag with `dragInStory`, whose points are offsets from
 * the start, and then compare the calls of the spies or the accessible names. Waiting is needed
 * where a result comes only after an animation or after code has loaded.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent, waitFor, within } from 'storybook/test';
import { ItemProgramType } from '../../model/ItemProgramType';
import { Box } from '../Box';
import { Typography } from '../Typography';
import { dragInStory } from '../sliders/dragInStory';
import { Item } from './Item';
import { List } from './List';
import { SwipeWrapper } from './SwipeWrapper';

const onPress = fn();
const onDelete = fn();
const onRead = fn();
const onReorder = fn();

const meta = { component: List.Item } satisfies Meta<typeof List.Item>;
export default meta;

type Story = StoryObj<typeof meta>;
/**
 * Silk is hidden, while the other rows pass `isVisible` as undefined and are shown. The box at the
 * end has no such prop at all, and this list leaves it out.
 */
function Choices() {
  const [choice, setChoice] = useState('Cotton');
  return (
    <List.Select>
      {['Cotton', 'Wool', 'Silk', 'Jeans'].map((title) => (
        <Item.Select
          key={title}
          title={title}
          isVisible={title === 'Silk' ? false : undefined}
          isSelected={choice === title}
          onPress={() => setChoice(title)}
        />
      ))}
      <Box>
        <Typography variant="body_md_regular">Says nothing of whether it is visible</Typography>
      </Box>
    </List.Select>
  );
}

export const SettingsChoicesSteps: Story = {
  render: () => (
    <Box gap={24}>
      <List.Item>
        <Item.Info title="Serial number" description="31 0042 7719" />
        {false}
        <Item.Info title="Hidden" isVisible={false} />
        <Item.Semantic title="Night mode" interactionType="toggle" isSelected onPress={onPress} />
        <Item.Semantic
          title="Language"
          interactionType="navigation"
          feedback={{ label: 'English' }}
          onPress={onPress}
        />
      </List.Item>
      <Choices />
      <List.Step title="Connect the probe" description="You need it and its charger.">
        <Item.Step step={{ label: '1', type: 'badge' }} description="Put the probe into its charger." />
        <Item.Step step={{ label: '2', type: 'badge' }} description="Wait until the light turns green." />
      </List.Step>
      <List.Step
        description="Without a title it isn't shown"
        ListEmptyComponent={<Typography variant="body_md_regular">Nothing to do</Typography>}
      />
      <List.Program infoText="Included in your plan">
        <Item.Program title="Sport" description="For what has been worn outside" type={ItemProgramType.HIGHLIGHT} />
        <Item.Program title="Cotton" type={ItemProgramType.PROMOTION} action={{ label: 'Start', onPress }} />
      </List.Program>
    </Box>
  ),
  play: async ({ canvas }) => {
    // Four options less the hidden Silk.
    await expect(canvas.getAllByRole('radio')).toHaveLength(3);
    // Covers the reasons for not being shown: a row hidden by its prop, a child without the prop
    // in `List.Select`, and a description without a title.
    for (const text of ['Hidden', 'Silk', /^Says nothing/, /^Without a title/]) {
      await expect(canvas.queryByText(text)).toBeNull();
    }
    await expect(canvas.getByText('Nothing to do')).toBeVisible();
  },
};

/**
 * The titles serve as keys and as identity for deleting and reading, so they have to be unique.
 */
function Notices() {
  const [notices, setNotices] = useState(['Laundry is done', 'Filter is full', 'Door is open']);
  const [read, setRead] = useState<string[]>([]);
  return (
    <List.Notification>
      {notices.map((title) => (
        <Item.Notification
          key={title}
          title={title}
          message="Swipe to the right to delete it."
          date="12:40"
          isRead={read.includes(title)}
          onDelete={() => {
            // The spy records which row was swiped. The state change after it is what removes the
            // row.
            onDelete(title);
            setNotices(notices.filter((other) => other !== title));
          }}
          onRead={() => {
            onRead(title);
            setRead([...read, title]);
          }}
        />
      ))}
    </List.Notification>
  );
}

export const Notifications: Story = {
  render: () => (
    <Box gap={24}>
      <Notices />
      <SwipeWrapper disableToLeft swipeToRight={{ label: 'Archive', iconMonochromeName: 'icon.cool.inventory' }}>
        <Item.Info title="Swipes to the right only" backgroundColor="white" />
      </SwipeWrapper>
      <SwipeWrapper disableAllSwipe>
        <Item.Info title="Doesn't swipe" backgroundColor="white" />
      </SwipeWrapper>
    </Box>
  ),
  play: async ({ canvas }) => {
    onDelete.mockClear();
    onRead.mockClear();
    // `findByRole` waits until the buttons behind the rows exist. The queries after it look only
    // once.
    await canvas.findByRole('button', { name: 'Archive' });
    // One for each of the three unread notices. The two wrappers below them don't allow a swipe to
    // the left.
    await expect(canvas.queryAllByRole('button', { name: 'Mark as read' })).toHaveLength(3);

    // A swipe that is too short, and a vertical one that scrolls the page, don't open the row.
    const row = canvas.getByText('Laundry is done');
    // Ends at 110, which isn't enough, whereas the 160 of the later drag completes the swipe.
    await dragInStory(row, [
      [20, 0],
      [110, 0],
    ]);
    // Ends far to the right, but starts downwards (2 across, 40 down), and this first direction
    // decides.
    await dragInStory(row, [
      [2, 40],
      [300, 60],
    ]);
    await dragInStory(row, [
      [20, 0],
      [160, 0],
    ]);
    await dragInStory(canvas.getByText('Filter is full'), [
      [-20, 0],
      [-160, 0],
    ]);
    // Comparing the whole list of calls also proves that the two earlier drags deleted nothing.
    await waitFor(() => expect(onDelete.mock.calls).toEqual([['Laundry is done']]));
    await waitFor(() => expect(onRead.mock.calls).toEqual([['Filter is full']]));

    // When the button gets the keyboard focus, the row moves aside.
    const [button] = canvas.getAllByRole('button', { name: 'Delete' });
    // The first notice is gone by now, so the first delete button belongs to `Filter is full`.
    button!.focus();
    await waitFor(() => expect(canvas.getByText('Filter is full').getBoundingClientRect().left).toBeGreaterThan(150));
    await userEvent.keyboard('{Enter}');
    await waitFor(() => expect(onDelete).toHaveBeenLastCalledWith('Filter is full'));
  },
};

const widgets = ['Weather', 'Energy', 'Water', 'Recipes'].map((title) => ({ title }));

/**
 * Four rows of 56 with three gaps of 6 make 242 points, so they fit into the height of 300 without
 * scrolling.
 */
export const Reorder: Story = {
  render: () => (
    <Box height={300}>
      <List.Draggable data={widgets} onReorder={onReorder} />
    </Box>
  ),
  play: async ({ canvasElement, canvas }) => {
    onReorder.mockClear();
    // Reads the order from the names of the handles. `Move Weather, 3 of 4` split at the spaces
    // gives `Weather,` as its second part, hence the commas in the expected values.
    const order = () =>
      within(canvasElement)
        .getAllByRole('button')
        .map(({ ariaLabel }) => ariaLabel?.split(' ')[1]);
    // The container of the still rows has no list role, so this waits until the draggable rows
    // have replaced them and are shown.
    await waitFor(() => expect(canvas.getByRole('list')).toHaveStyle({ opacity: 1 }));

    // A row is 56 points high and stands 6 from the next.
    await dragInStory(canvas.getByRole('button', { name: /^Move Weather/ }), [
      [0, 10],
      [0, 60],
      [0, 110],
    ]);
    // One place is 56 + 6 = 62 points. A drag of 110 is about 1.8 places, nearest to 2, so Weather
    // goes from the first place to the third.
    await waitFor(() => expect(order()).toEqual(['Energy,', 'Water,', 'Weather,', 'Recipes,']));
    // Passing Energy and Water on the way must not be reported separately.
    await expect(onReorder).toHaveBeenCalledOnce();

    const handle = canvas.getByRole('button', { name: 'Move Weather, 3 of 4' });
    handle.focus();
    await userEvent.keyboard('{ArrowDown}');
    // The handle has to keep the focus after the move, or the next arrow key would go nowhere.
    await waitFor(() => expect(canvas.getByRole('button', { name: 'Move Weather, 4 of 4' })).toHaveFocus());
    // Weather is last, so the arrow down changes nothing and the arrow up brings it back to the
    // third place.
    await userEvent.keyboard('{ArrowDown}{ArrowUp}');
    await expect(order()).toEqual(['Energy,', 'Water,', 'Weather,', 'Recipes,']);
  },
};
