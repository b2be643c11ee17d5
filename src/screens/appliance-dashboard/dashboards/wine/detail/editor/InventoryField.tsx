/*
 * Shows a bottle's tags as chips, with a row below them that opens a drawer for choosing tags. The
 * tags stay with the parent: a pressed chip and the drawer both report through the same callback,
 * and the chips change once the parent passes the new list back. Only whether the drawer is open
 * is kept here.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { TagsDrawer } from './TagsDrawer';

interface InventoryFieldProps {
  tags: readonly string[];
  /**
   * Receives the whole new list, not the difference: pressing B in A, B, C passes A, C. Tags are
   * compared by text.
   */
  onChange: (tags: readonly string[]) => void;
}

/** A wine's tags. Pressing a tag removes it. */
export function InventoryField({ tags, onChange }: InventoryFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <PageSection title={translate('WC.EDIT_BOTTLE_TAB_WINE_TRAITS.INVENTORY')}>
      {tags.length > 0 && (
        <Box flexDirection="row" flexWrap="wrap" gap={8}>
          {tags.map((tag) => (
            <Chips
              key={tag}
              label={tag}
              isSelected
              iconMonochromeName="icon.common.close"
              onPress={() => onChange(tags.filter((other) => other !== tag))}
            />
          ))}
        </Box>
      )}
      <Item.Semantic
        title={translate('WC.EDIT_BOTTLE.CHOOSE_TAGS')}
        description={tags.length === 0 ? translate('WC.ADD_BOTTLE.INVENTORY_EXAMPLE') : undefined}
        interactionType="navigation"
        onPress={() => setIsOpen(true)}
        testID="bottle-tags"
      />
      <TagsDrawer visible={isOpen} tags={tags} setTags={onChange} onClose={() => setIsOpen(false)} />
    </PageSection>
  );
}
