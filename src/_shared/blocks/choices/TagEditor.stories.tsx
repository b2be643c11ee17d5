/*
 * Checks that TagEditor reports text while it is still being typed, before Enter makes it a
 * visible tag. The wrapper keeps the tags in state, as a page would, and passes each change on to
 * a spy that the story reads.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent } from 'storybook/test';
import { TagEditor } from './TagEditor';

function WineTags({ onChange }: { onChange: (tags: string[]) => void }) {
  const [tags, setTags] = useState(['Rot']);
  const change = (changed: string[]) => {
    setTags(changed);
    onChange(changed);
  };
  return <TagEditor offered={['Rot', 'Zur Hochzeit']} tags={tags} onChange={change} />;
}

const meta = { component: WineTags, args: { onChange: fn() } } satisfies Meta<typeof WineTags>;
export default meta;

export const CountsWhatIsBeingTyped: StoryObj<typeof meta> = {
  play: async ({ args, canvas }) => {
    const field = canvas.getByRole('textbox');
    // "rot" is the existing "Rot" in another case, so no second tag is reported.
    await userEvent.type(field, 'rot');
    await expect(args.onChange).toHaveBeenLastCalledWith(['Rot']);
    await userEvent.clear(field);
    await userEvent.type(field, 'Von Oma');
    await expect(args.onChange).toHaveBeenLastCalledWith(['Rot', 'Von Oma']);
    // Reported already, but not yet shown as a tag.
    await expect(canvas.queryByText('Von Oma')).toBeNull();
    await userEvent.keyboard('{Enter}');
    await expect(canvas.getByText('Von Oma')).toBeVisible();
    await userEvent.type(field, 'zur hochzeit');
    // The offered spelling replaces the typed one.
    await expect(args.onChange).toHaveBeenLastCalledWith(['Rot', 'Von Oma', 'Zur Hochzeit']);
  },
};
