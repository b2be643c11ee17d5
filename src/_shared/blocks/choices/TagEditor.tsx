/*
 * Offers chips to pick from and a field for a tag of one's own, and reports the complete new list
 * through `onChange` at every keystroke. The parent owns `tags`. The state here is only the typed
 * text and the tag it has added, so that the next keystroke replaces that tag.
 */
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

/**
 * Tags to pick, and a field for one's own. What is being typed counts already: on a phone the field keeps the focus when
 * a button is pressed.
 */
export function TagEditor({ offered, tags, onChange }: TagEditorProps) {
  const [typed, setTyped] = useState<{ text: string; tag?: string }>({ text: '' });
  // Typing "a", then "ab" reports ["a"], then ["ab"], not both.
  const others = tags.filter((tag) => tag !== typed.tag);
  const known = [...new Set([...offered, ...others])];

  function type(text: string) {
    const name = text.trim();
    // Case is ignored: "red" selects an offered "Red".
    const tag = known.find((one) => one.toLowerCase() === name.toLowerCase()) ?? name;
    const isNew = !!tag && !others.includes(tag);
    // A tag that was selected before isn't remembered here, or typing on would remove it.
    setTyped({ text, tag: isNew ? tag : undefined });
    onChange(isNew ? [...others, tag] : others);
  }
  const finish = () => setTyped({ text: '' });

  return (
    <Box gap={16}>
      <ChipGroup
        title={translate('BLOCKS.TAGS.TITLE')}
        choices={known.map((tag) => ({ value: tag, label: tag }))}
        values={tags}
        onChange={(changed) => {
          // From here on the typed tag is an ordinary one, which later typing leaves alone.
          finish();
          onChange(changed);
        }}
      />
      <TextField
        label={translate('BLOCKS.TAGS.NEW')}
        value={typed.text}
        maxLength={20}
        returnKeyType="done"
        onChange={type}
        onSubmitEditing={finish}
        onBlurAction={finish}
        testID="new-tag"
      />
    </Box>
  );
}
