/*
 * Shows the entries under More in a bottom drawer. The entries come from the menu and the facts,
 * and a press hands the entry to pressEntry along with onClose, so that it can close the drawer
 * too.
 */
import { ApplianceMenuDrawer } from './components/ApplianceMenuDrawer';
import { RenderMenuItem } from './components/RenderMenuItem';
import type { ApplianceMenu, MenuFacts } from './model/ApplianceMenu';
import { shownSections } from './model/shownSections';
import { pressEntry } from './pressEntry';

interface MoreDrawerProps {
  menu: ApplianceMenu;
  facts: MenuFacts;
  visible: boolean;
  onClose: () => void;
}

/** A menu's More as a drawer: its sections in one list. */
export function MoreDrawer({ menu, facts, visible, onClose }: MoreDrawerProps) {
  // flat() drops the grouping, so the index below counts through all sections: with 4 entries,
  // rows 0 to 2 get the line and row 3 doesn't.
  const entries = shownSections(menu, facts).flat();
  return (
    <ApplianceMenuDrawer
      data={entries}
      visible={visible}
      onClose={onClose}
      renderItem={(item, index) => (
        <RenderMenuItem
          item={item}
          isLastItem={index < entries.length - 1}
          onPress={() => pressEntry(item, menu, facts, onClose)}
        />
      )}
    />
  );
}
