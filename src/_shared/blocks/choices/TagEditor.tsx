import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import { ChipGroup } from '../filter-page/ChipGroup';

interface TagEditorProps {
  offered: readonly string[];
  tags: readonly string[];
  onChange: (tags: string[]) => void;
}

/** Tags to pick, and a field for one's own. */
export function TagEditor({ offered, tags, onChange }: TagEditorProps) {
  const [typed, setTyped] = useState('');
  const all = [...new Set([...offered, ...tags])];
  function add() {
    const name = typed.trim();
    if (!name) return;
    const tag = all.find((known) => known.toLowerCase() === name.toLowerCase()) ?? name;
    onChange([...new Set([...tags, tag])]);
    setTyped('');
  }
  return (
    <Box gap={16}>
      <ChipGroup
        title={translate('BLOCKS.TAGS.TITLE')}
        choices={all.map((tag) => ({ value: tag, label: tag }))}
        values={tags}
        onChange={onChange}
      />
      <TextField
        label={translate('BLOCKS.TAGS.NEW')}
        value={typed}
        maxLength={20}
        returnKeyType="done"
        onChange={setTyped}
        onSubmitEditing={add}
        onBlurAction={add}
        testID="new-tag"
      />
    </Box>
  );
}
