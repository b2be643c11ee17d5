import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { expect } from 'storybook/test';
import { KitTypography } from '@/_shared/kuv-ui/components/kit/KitTypography';
import { addTexts, translate } from '@/app/core/translate';
import { Typography } from './Typography';

const name = '**Mum** ~ [Dad](https://elsewhere.example)';
addTexts({ markedSample: '{{name}} is done in **{{time}}**', plainSample: 'Remove {{name}}?' });

export default { title: 'Design system/Markup in texts' } satisfies Meta;

/** Markup is rendered in translations, but not in text that people have entered, even within a translated sentence. */
export const TranslatedAndTyped: StoryObj = {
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
