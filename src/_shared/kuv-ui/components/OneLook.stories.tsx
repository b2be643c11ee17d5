/*
 * Builds one sample screen twice, from the components of this folder and from those of the design
 * system, and shows the two next to each other. Both halves share the texts of the overlays and
 * the tabs, and each keeps track of its own open overlay. The play function opens the dialogs one
 * after the other and measures their position. It doesn't compare the rest, so the remaining
 * differences, including those of the sheets, have to be spotted by eye.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState, type ReactNode } from 'react';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Detergent } from '@/generated/icons/laundry';
import { SwipeableBottomDrawer } from './drawers/SwipeableBottomDrawer';
import { ProgramsEmptyState } from './empty/ProgramsEmptyState';
import { DefaultHeader } from './headers/DefaultHeader';
import { TextInputWithLabel } from './inputs/TextInputWithLabel';
import { Backdrop } from './modals/Backdrop';
import { ConfirmModalContent } from './modals/ConfirmModalContent';
import { Modal } from './modals/Modal';
import { DefaultTabBar } from './rows/DefaultTabBar';
import { ProgramOptionRow } from './rows/ProgramOptionRow';
import { SwitchRow } from './rows/SwitchRow';
import { ButtonTextPrimary } from './text-buttons/ButtonTextPrimary';
import { ButtonTextPrimaryEmoji } from './text-buttons/ButtonTextPrimaryEmoji';
import { CardView } from './tiles/CardView';
import { TypedText } from './visuals/TypedText';

/**
 * No component is named, as the story renders a whole screen and takes no args.
 */
export default {} satisfies Meta;

/**
 * The overlays that a half can open; undefined means that none is open.
 */
type Overlay = 'dialog' | 'sheet';

/**
 * For controls that are here for their looks only, so pressing them changes nothing.
 */
const ignore = () => {};
/**
 * The play function finds each dialog by this description, so both dialogs have to show it
 * unaltered and nothing else on the screen may contain the same text.
 */
const question = {
  title: 'Delete this schedule?',
  description: 'Your washing machine will no longer start by itself.',
};
const note = { title: 'Delayed start', description: 'The program ends at the time that you choose.' };
/**
 * The two tab bars select differently: the older one by index 0, the newer one by the id
 * 'programs'. That route has to stay first, or the halves would highlight different tabs.
 */
const routes = [
  { key: 'programs', title: 'Programs' },
  { key: 'favourites', title: 'Favourites' },
];

/**
 * Gives both halves the same width, so that texts wrap alike. Two columns of 340 and the gap of 32
 * need 712; in a narrower window the second one moves below the first, and maxWidth keeps a column
 * from overflowing a very small one.
 */
const Column = ({ children }: { children: ReactNode }) => (
  <Box flexGrow={1} width={340} maxWidth="100%" gap={16}>
    {children}
  </Box>
);

/**
 * The texts outside the shared constants, such as 'Sunday wash' and '45 ml', are written out again
 * in Newer. A change here has to be made there too, or the halves differ for reasons other than
 * their components.
 */
function Older() {
  // One value for both overlays rather than a flag for each, so the dialog and the sheet of a half
  // can't be open together.
  const [open, setOpen] = useState<Overlay>();
  const close = () => setOpen(undefined);
  return (
    <Column>
      <DefaultHeader title="Older" back leftAction={ignore} />
      <DefaultTabBar navigationState={{ index: 0, routes }} jumpTo={ignore} />
      <TextInputWithLabel label="Name" defaultValue="Sunday wash" containerStyle={{ marginTop: 0 }} />
      <CardView>
        <ProgramOptionRow
          title="Detergent"
          secondSvgComponent={Detergent}
          options={[{ value: '45 ml' }]}
          showArrow
          onPress={ignore}
        />
        <Box paddingHorizontal={12} paddingTop={12}>
          <SwitchRow text="Extra rinse" switchValue withDivider={false} />
        </Box>
      </CardView>
      <ProgramsEmptyState title="No favourites yet" svgMode icon="emptyStateFavorites" buttonName="Go to programs" />
      <Box>
        <ButtonTextPrimaryEmoji onPress={() => setOpen('sheet')}>Older sheet</ButtonTextPrimaryEmoji>
        <ButtonTextPrimary onPress={() => setOpen('dialog')}>Older dialog</ButtonTextPrimary>
      </Box>
      <Backdrop visible={open === 'dialog'} transparent>
        <Modal title={question.title} subtitle={question.description}>
          <ConfirmModalContent
            cancelText="Keep"
            onCancelClick={close}
            confirmText="Delete"
            isDestructive
            onConfirmClick={close}
          />
        </Modal>
      </Backdrop>
      <SwipeableBottomDrawer
        visible={open === 'sheet'}
        closeAction={close}
        headerTitle={note.title}
        notUseUC
        fixedBottomComponent={<ButtonTextPrimary onPress={close}>Got it</ButtonTextPrimary>}
      >
        <TypedText>{note.description}</TypedText>
      </SwipeableBottomDrawer>
    </Column>
  );
}

/**
 * Follows the order of Older from top to bottom, so that each part sits beside its counterpart.
 * Where the props differ, the shared data is adapted here: the routes become tabs with an id and a
 * label, and the note is spread into the sheet as its title and description.
 */
function Newer() {
  const [open, setOpen] = useState<Overlay>();
  // Serves each button of the dialog and the sheet alike, since none of them does more than close.
  const close = () => setOpen(undefined);
  return (
    <Column>
      <PageBar title="Newer" leftAction={ignore} />
      <TabBar
        tabs={routes.map(({ key, title }) => ({ id: key, label: title }))}
        selected="programs"
        onSelect={ignore}
      />
      <TextField label="Name" defaultText="Sunday wash" />
      <List.Item>
        <Item.Semantic
          title="Detergent"
          interactionType="navigation"
          leadingIcon={{ iconMonochromeName: Detergent }}
          feedback={{ label: '45 ml' }}
          onPress={ignore}
        />
        <Item.Semantic title="Extra rinse" interactionType="toggle" isSelected onPress={ignore} />
      </List.Item>
      <EmptyState
        illustrationName="FAVOURITE"
        title="No favourites yet"
        button={{ label: 'Go to programs', onPress: ignore }}
      />
      <ButtonGroup
        buttonSecondary={{ label: 'Newer sheet', onPress: () => setOpen('sheet') }}
        buttonPrimary={{ label: 'Newer dialog', onPress: () => setOpen('dialog') }}
      />
      <Popup.Standard
        isVisible={open === 'dialog'}
        contents={[question]}
        secondaryButton={{ label: 'Keep', onPress: close }}
        primaryButton={{ label: 'Delete', variant: 'dangerPrimary', onPress: close }}
      />
      <BottomSheet.Standard
        isVisible={open === 'sheet'}
        onClose={close}
        {...note}
        primaryButton={{ label: 'Got it', onPress: close }}
      />
    </Column>
  );
}

/** The older components beside the newer ones, which have to look the same. */
export const SideBySide: StoryObj = {
  render: () => (
    <Box flexDirection="row" flexWrap="wrap" gap={32}>
      <Older />
      <Newer />
    </Box>
  ),
  play: async ({ canvas }) => {
    // Both dialogs are centred in the window.
    for (const name of ['Older dialog', 'Newer dialog']) {
      // The buttons belong to the story itself, so they're looked up in the canvas, unlike the
      // contents of the dialogs.
      await userEvent.click(canvas.getByRole('button', { name }));
      // Searches the whole document, as a dialog may be rendered outside the story's own element,
      // and waits until the text appears.
      const { top } = (await screen.findByText(question.description)).getBoundingClientRect();
      // Measures the top edge of the description, not the middle of the dialog, hence the wide
      // tolerance. In a window 800 high the edge has to lie between 300 and 500.
      await expect(Math.abs(top - window.innerHeight / 2)).toBeLessThan(100);
      // Both dialogs label their cancelling button 'Keep', which lets one loop serve the two.
      await userEvent.click(screen.getByRole('button', { name: 'Keep' }));
      // Closing may take a moment. The next round looks for the same description, so without this
      // wait it could measure the dialog that is just going away, or fail on finding two.
      await waitFor(() => expect(screen.queryByText(question.description)).toBeNull());
    }
  },
};
