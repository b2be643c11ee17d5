/*
 * Shows the selected mode as a row that opens a drawer with the choice of modes. While the drawer
 * is open, the mode being tried is handed to the list by the drawer itself; the parent hears of it
 * only on confirmation.
 */
import { useState } from 'react';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { ModeChoice } from '../ModeChoice';
import type { HeaterMode } from '../model/heaterModes';
import { getModeToShowWH } from '../model/modes';
import { modeIcons } from '../modeIcons';

interface ModeRowProps {
  modes: readonly HeaterMode[];
  /**
   * Undefined if no offered mode matches; the row then asks for a choice and has no description.
   */
  selected: HeaterMode | undefined;
  /**
   * Called on confirmation, even if the same mode is confirmed again, so the parent has to tell
   * whether anything changed.
   */
  onChange: (programName: string) => void;
}

/** The selected mode with its description, and a drawer with the others. */
export function ModeRow({ modes, selected, onChange }: ModeRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Without a kind the row is drawn without an icon.
  const kind = getModeToShowWH(selected?.programName);
  return (
    <PageSection title={translate('HPWH.SETTINGS.SELECTED_MODE')}>
      <List.Item>
        <Item.Semantic
          title={selected ? translate(selected.programName) : translate('WH.MODE_SETTINGS.CHOOSE')}
          description={selected && translate(selected.program.description ?? '')}
          leadingIcon={kind && { iconMonochromeName: modeIcons[kind] }}
          interactionType="navigation"
          onPress={() => setIsOpen(true)}
          testID="selected-mode"
        />
      </List.Item>
      <OptionDrawer
        isVisible={isOpen}
        title={translate('WH.MODE_SETTINGS.TITLE')}
        value={selected?.programName}
        onConfirm={onChange}
        onClose={() => setIsOpen(false)}
      >
        {(tried, onTry) => <ModeChoice modes={modes} value={tried} onChange={onTry} />}
      </OptionDrawer>
    </PageSection>
  );
}
