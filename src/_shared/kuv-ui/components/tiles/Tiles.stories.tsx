import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { bottles } from '@/generated/icons/named';
import { IconChar } from '../visuals/IconChar';
import { TypedText } from '../visuals/TypedText';
import { Card } from './Card';
import { CardImageButtonWithBackground } from './CardImageButtonWithBackground';
import { CardView } from './CardView';
import { CardWithIcon } from './CardWithIcon';
import { CardWithLabel } from './CardWithLabel';
import { TileButton } from './TileButton';

const meta = {
  component: CardWithLabel,
  args: { title: 'Cotton', iconName: 'vokra317-washing-care', selected: false, disabled: false, onPress: fn() },
} satisfies Meta<typeof CardWithLabel>;
export default meta;

type Story = StoryObj<typeof meta>;

const tile = { width: 163, height: 117, ...shadows.little };
const grid = { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 } as const;
const onDisabledPress = fn();
const onIconPress = fn();

export const Labelled: Story = {
  render: (args) => (
    <Box {...grid}>
      <CardWithLabel {...args} style={tile} />
      <CardWithLabel {...args} title="Wool" selected SvgElement={bottles} style={tile} />
      <CardWithLabel {...args} title="Silk" disabled onDisabledPress={onDisabledPress} style={tile} />
      <CardWithLabel {...args} title="Funktionswäsche und Sportbekleidung" style={tile} />
      <CardWithLabel
        {...args}
        title="Temperatur"
        editOption="Temperature"
        mainCommands={{ temp: '40 °C' }}
        iconName="thermometer"
        style={tile}
      />
      <CardWithLabel
        {...args}
        title="Vet"
        iconTitle="bell"
        newIconName="IconInverter"
        selected
        onIconPress={onIconPress}
        style={tile}
      />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    onDisabledPress.mockClear();
    onIconPress.mockClear();
    await userEvent.click(canvas.getByRole('checkbox', { name: 'Silk' }));
    await userEvent.click(canvas.getByRole('button', { name: 'Vet' }));
    await expect([onDisabledPress, onIconPress].map((press) => press.mock.calls.length)).toEqual([1, 1]);
    await expect(args.onPress).not.toHaveBeenCalled();
    // A finger lands on the title as well as beside it.
    const { left, top, width } = canvas.getByText('Wool').getBoundingClientRect();
    await userEvent.click(document.elementFromPoint(left + width / 2, top + 4)!);
    await expect(args.onPress).toHaveBeenCalledOnce();
  },
};

function Choice() {
  const [chosen, setChosen] = useState('Eco');
  return ['Eco', 'Comfort'].map((name) => (
    <CardWithIcon key={name} height={72} selected={chosen === name} onPress={() => setChosen(name)}>
      <TypedText type="SUBTITLE" color={chosen === name ? colors.solidWhite : colors.mineShaft}>
        {name}
      </TypedText>
    </CardWithIcon>
  ));
}

export const Cards: Story = {
  render: ({ onPress }) => (
    <Box gap={12}>
      <Card onPress={onPress}>
        <Box padding={16}>
          <TypedText color={colors.solidWhite}>This week: 4 cycles</TypedText>
        </Box>
      </Card>
      <Card viewOnly noShadow style={{ backgroundColor: colors.solidWhite }}>
        <Box padding={16}>
          <TypedText>Only to look at</TypedText>
        </Box>
      </Card>
      <CardView style={{ padding: 16 }}>
        <TypedText>Plain</TypedText>
      </CardView>
      <Choice />
      <Box {...grid}>
        <TileButton title="Add appliance" onPress={onPress} style={{ width: 163, minHeight: 120 }}>
          <IconChar iconName="add-circle" style={{ fontSize: 55, color: colors.veniceBlu }} />
        </TileButton>
        <TileButton title="Rechnungsbeleg hinzufügen" style={{ width: 163, minHeight: 120 }} />
      </Box>
      <CardImageButtonWithBackground
        text="A cellar for your best bottles"
        subtitle="Now with three zones"
        textButton="Discover"
        onPressButton={onPress}
        productImage={bottle}
      />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Rechnungsbeleg hinzufügen' }), { pointerEventsCheck: 0 });
    await expect(args.onPress).not.toHaveBeenCalled();
    await userEvent.click(canvas.getByRole('button', { name: 'Discover' }));
    await expect(args.onPress).toHaveBeenCalledOnce();
  },
};

const bottle = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 206"><path fill="#FED774" d="M40 10h20v60q20 20 20 50v76H20v-76q0-30 20-50z"/></svg>')}`;
