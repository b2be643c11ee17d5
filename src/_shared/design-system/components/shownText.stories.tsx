/*
 * Checks in a browser how text components show marked-up, typed and changing texts. The first
 * story compares translated sentences with text that merely looks like markup. The second steps
 * through the states of a small component, replaces the page's text nodes before each step as a
 * translating browser does, and checks that the next state still appears completely.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import { expect, userEvent } from 'storybook/test';
import { KitTypography } from '@/_shared/kuv-ui/components/kit/KitTypography';
import { addTexts, translate } from '@/app/core/translate';
import { Button } from './button/Button';
import { Typography } from './Typography';

/**
 * Looks like markup on purpose: its asterisks and brackets have to appear literally wherever the
 * name is shown.
 */
const name = '**Mum** ~ [Dad](https://elsewhere.example)';
addTexts({ markedSample: '{{name}} is done in **{{time}}**', plainSample: 'Remove {{name}}?' });

export default { title: 'Design system/Markup in texts' } satisfies Meta;

/** Markup is rendered in translations, but not in text that people have entered, even within a translated sentence. */
export const TranslatedAndTyped: StoryObj = {
  // The text is cut by its length without markup: "Oven is done in 2 h" has 19 characters, then
  // the ellipsis follows.
  render: () => (
    <View style={{ gap: 16 }}>
      <Typography variant="body_md_regular" testID="marked">
        {translate('markedSample', { name, time: '5 min' })}
      </Typography>
      <KitTypography testID="older">Now: {translate('markedSample', { name: 'Oven', time: '9 min' })}</KitTypography>
      <Typography variant="body_md_regular" maxLength={19} testID="cut">
        {translate('markedSample', { name: 'Oven', time: '2 hours' })}
      </Typography>
      <Typography variant="body_md_regular" testID="plain">
        {translate('plainSample', { name })}
      </Typography>
      <Typography variant="body_md_regular" testID="typed">
        {name}
      </Typography>
    </View>
  ),
  async play({ canvas }) {
    // "5 min" is an element of its own only once the markup is drawn, so this waits for the lazily
    // loaded renderer.
    await expect(getComputedStyle(await canvas.findByText('5 min')).fontFamily).toMatch(/Bold/);
    await canvas.findByText('9 min');
    await expect(['marked', 'older', 'cut', 'plain', 'typed'].map((id) => canvas.getByTestId(id).textContent)).toEqual([
      `${name} is done in 5 min`,
      'Now: Oven is done in 9 min',
      'Oven is done in 2 h…',
      `Remove ${name}?`,
      name,
    ]);
  },
};

/**
 * Pieces of text come and go between the steps: the note appears with ticks above 0, and without a
 * detail its comma goes too.
 */
const steps = [
  { ticks: 0, detail: '6 running', sought: 'co' },
  { ticks: 1, detail: 'All off', sought: 'cot' },
  { ticks: 0, detail: undefined, sought: '' },
];

/**
 * Next may be pressed twice at most, as steps ends at index 2.
 */
function Changing() {
  const [step, setStep] = useState(0);
  const { ticks, detail, sought } = steps[step]!;
  return (
    <View>
      <Typography variant="body_md_regular" searchString={sought} testID="changing">
        Cotton
      </Typography>
      <Typography variant="body_md_regular" testID="changing">
        {ticks} of 3{ticks > 0 && ' · not saved yet'}
      </Typography>
      <Typography variant="body_md_regular" testID="changing">
        <Typography variant="body_md_bold">Air conditioners</Typography>
        {detail && ', '}
        {detail}
      </Typography>
      <Button.Action label="Next" onPress={() => setStep(step + 1)} />
    </View>
  );
}

/** A browser that translates the page puts elements of its own in the place of the texts. */
export const WhileTheBrowserTranslates: StoryObj = {
  render: () => <Changing />,
  async play({ canvas, canvasElement }) {
    const shown = () => canvas.getAllByTestId('changing').map(({ textContent }) => textContent);
    async function next() {
      const walker = document.createTreeWalker(canvasElement, NodeFilter.SHOW_TEXT);
      const texts: Text[] = [];
      // Collected first, since the walker couldn't go on from a node that has been taken out of
      // the page.
      while (walker.nextNode()) texts.push(walker.currentNode as Text);
      for (const text of texts) {
        const translated = document.createElement('font');
        // The words stay the same, so shown() can compare the texts as if nothing had been
        // replaced.
        translated.textContent = text.data;
        text.replaceWith(translated);
      }
      await userEvent.click(canvas.getByRole('button'));
      return shown();
    }
    await expect(shown()).toEqual(['Cotton', '0 of 3', 'Air conditioners, 6 running']);
    await expect(await next()).toEqual(['Cotton', '1 of 3 · not saved yet', 'Air conditioners, All off']);
    await expect(await next()).toEqual(['Cotton', '0 of 3', 'Air conditioners']);
  },
};
