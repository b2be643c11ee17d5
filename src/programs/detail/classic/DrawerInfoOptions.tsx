/*
 * Lists the given rows in a bottom sheet, each with its icon, a title found by its key and its
 * translated description. Whether the sheet is open is up to the parent: `onClose` only reports
 * the wish to close it.
 */
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';
import { mapCommandIdToCommandDesc } from '../../engine/model/labels/optionTitles';
import type { ParameterView } from '../../engine/model/options/ParameterView';

/**
 * Exported for the link that opens the sheet, so that both carry the same words, here in capitals.
 */
export const OPTIONS_MEANINGS = 'DW_CMD&CTRL.PROGRAM_CYCLE_DETAIL_OTHER_OPTIONS.OPTIONS_MEANINGS';

interface DrawerInfoOptionsProps {
  /**
   * Each `key` serves as the React key and picks the title, so it must be unique among the rows.
   */
  rows: readonly ParameterView[];
  isOpen: boolean;
  onClose: () => void;
}

/** Explains the options, as their cards only have room for a name. */
export const DrawerInfoOptions = ({ rows, isOpen, onClose }: DrawerInfoOptionsProps) => (
  <BottomSheet.Standard isVisible={isOpen} title={translate(OPTIONS_MEANINGS).toLocaleUpperCase()} onClose={onClose}>
    <ListItem>
      {rows.map(({ key, icon, description }) => (
        <ItemFrame key={key}>
          <IconMonochrome name={icon} size="md" colorKey="kuv_sem_color_accent_primary" />
          <ItemCore title={mapCommandIdToCommandDesc(key)} description={translate(description)} />
        </ItemFrame>
      ))}
    </ListItem>
  </BottomSheet.Standard>
);
