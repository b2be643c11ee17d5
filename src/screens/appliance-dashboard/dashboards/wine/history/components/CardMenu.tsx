/*
 * Shows the actions for one wine as rows in a bottom sheet. The options come ready-made from the
 * caller, and a press hands the whole option back through `onChoose`.
 */
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { translate } from '@/app/core/translate';
import type { HistoryOption } from './historyMenu';

interface CardMenuProps {
  /** The wine's name. */
  title: string;
  /**
   * The titles are text keys that also serve as React keys and test ids, so they must differ
   * within a list.
   */
  options: readonly HistoryOption[];
  onChoose: (option: HistoryOption) => void;
  /**
   * Not called after a choice; whoever handles `onChoose` has to close the menu.
   */
  onClose: () => void;
}

/** The actions for a wine in the history. */
export const CardMenu = ({ title, options, onChoose, onClose }: CardMenuProps) => (
  <BottomSheet.Standard isVisible title={title} onClose={onClose}>
    {options.map((option) => (
      <ItemFrame key={option.title} accessibilityRole="button" onPress={() => onChoose(option)} testID={option.title}>
        {option.icon}
        <ItemCore title={translate(option.title)} />
        <IconMonochrome name="icon.common.chevron-right" size="sm" />
      </ItemFrame>
    ))}
  </BottomSheet.Standard>
);
