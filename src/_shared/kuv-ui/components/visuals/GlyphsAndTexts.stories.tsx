import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { LogoMark } from '@/generated/icons/logo';
import { RefreshIcon } from '@/generated/icons/named';
import { ArrowRight2 } from './ArrowRight2';
import { IconChar } from './IconChar';
import { IconSvgChar } from './IconSvgChar';
import { IconText } from './IconText';
import { TextTypes } from './model/TextTypes';
import { TypedText } from './TypedText';

const meta = {
  component: IconSvgChar,
  args: { iconName: 'heart-filled', color: colors.veniceBlu, width: 40, opacity: 1 },
} satisfies Meta<typeof IconSvgChar>;
export default meta;

type Story = StoryObj<typeof meta>;

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;
const onPress = fn();

export const Icons: Story = {
  render: (args) => (
    <Box gap={16}>
      <Box {...row}>
        <IconSvgChar {...args} />
        {[20, 24, 32, 40, 55].map((fontSize) => (
          <IconChar key={fontSize} iconName="pencil" style={{ fontSize, color: colors.mineShaft }} />
        ))}
        <IconChar iconName="x-close" accessibilityLabel="Close" onPress={onPress} style={{ fontSize: 24 }} />
      </Box>
      <Box {...row}>
        <IconSvgChar iconName="starRating" color={colors.veniceBlu} width={40} />
        <IconSvgChar iconName="calendarEmpty" color="blue-400" width={32} opacity={0.5} />
        <IconSvgChar svgName={<LogoMark width={35} height={40} />} />
        <IconSvgChar SvgElement={RefreshIcon} />
        <IconSvgChar SvgElement={RefreshIcon} svgElementContainerStyle={{ width: 55, height: 55 }} />
        <IconSvgChar iconName={'nobody-has-drawn-this' as never} testID="unknown" />
        <ArrowRight2 />
      </Box>
      <IconText iconName="share" iconColor={colors.veniceBlu} svgWidth={38} title="Share" />
      <IconText iconName="arrow-right" iconRightPosition title="Lesen Sie mehr über die richtige Dosierung" />
    </Box>
  ),
  play: async ({ canvas }) => {
    onPress.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'Close' }));
    await expect(onPress).toHaveBeenCalledOnce();
    await expect(canvas.getByTestId('unknown')).toBeEmptyDOMElement();
  },
};

export const Texts: Story = {
  render: () => (
    <Box gap={4}>
      {Object.values(TextTypes).map((type) => (
        <TypedText key={type} type={type}>
          {type.replaceAll('_', ' ').toLowerCase()}
        </TypedText>
      ))}
      <TypedText type="DESCRIPTION" color={colors.veniceBlu} customStyle={{ fontSize: 24 }} numberOfLines={2}>
        A text that is larger than its type still has lines that are high enough for it
      </TypedText>
      <TypedText type="SUBTITLE" onPress={onPress}>
        Pressable
      </TypedText>
    </Box>
  ),
};
