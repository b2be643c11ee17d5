/*
 * Renders the members of Icon in rows, and the whole monochrome set in a second story. The rows
 * come from the lists below, so a new size or variant has to be added there, while the icon sets
 * are read from their own objects. The args of the meta feed the monochrome and state icons.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { illustrativeIcons, type IconIllustrativeName } from '@/media/icons/model/illustrativeIcons';
import { monochromeIcons, type IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import { Box } from '../Box';
import { Typography } from '../Typography';
import { Icon } from './Icon';
import { Illustration } from './Illustration';

const meta = {
  component: Icon.Monochrome,
  args: { name: 'icon.wash.applinace-wm', size: 'md' },
} satisfies Meta<typeof Icon.Monochrome>;
export default meta;

type Story = StoryObj<typeof meta>;
/**
 * The const assertion keeps the literal types that the size and variant props are checked against;
 * without it these would be plain strings.
 */
const sizes = ['xs', 'sm', 'md', 'lg', 'power'] as const;
const states = ['default', 'active', 'warning', 'danger', 'success', 'disabled'] as const;
const themes = ['filter', 'neutral', 'eco', 'favorite', 'premium', 'rapid', 'ai'] as const;
/**
 * Typed as strings, unlike the lists above, so a misspelt name here is not caught by the compiler.
 */
const sentiments = ['positive', 'neutralPositive', 'neutralNegative', 'negative', 'unknown'];
/**
 * Object.keys returns plain strings, so the cast restores the names. Icons added to the set appear
 * in the story by themselves.
 */
const names = Object.keys(monochromeIcons) as IconMonochromeName[];
const illustrative = Object.keys(illustrativeIcons) as IconIllustrativeName[];

/**
 * Spread into a Box as props. The const assertion keeps values such as 'row' from widening to
 * string.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;

export const Members: Story = {
  // The args are spread first, so in the first row the size of the loop wins over the chosen one.
  // The state icons take both name and size from the args.
  render: (args) => (
    <Box gap={24}>
      <Box {...row}>
        {sizes.map((size) => (
          <Icon.Monochrome key={size} {...args} size={size} />
        ))}
        <Icon.Monochrome {...args} colorKey="kuv_sem_color_state_warning" />
        <Icon.WorkingAppliance name="WM" />
      </Box>
      <Box {...row}>
        {states.map((variant) => (
          <Icon.State key={variant} {...args} variant={variant} />
        ))}
      </Box>
      <Box {...row}>
        {themes.map((variant) => (
          <Icon.Theme key={variant} variant={variant} />
        ))}
      </Box>
      <Box {...row}>
        {sentiments.map((variant) => (
          <Icon.Sentiment key={variant} variant={variant} size="md" />
        ))}
      </Box>
      <Box {...row}>
        {illustrative.map((name) => (
          <Icon.Illustrative key={name} name={name} size="lg" />
        ))}
      </Box>
      <Icon.Logo />
      <Illustration name="NO_APPLIANCES" size="xl" />
    </Box>
  ),
};

export const AllMonochrome: Story = {
  // The gap of 8 follows the spread and replaces its 12. Each caption drops the first five
  // characters of the name, so 'icon.cross.sun' reads 'cross.sun'; this relies on the shared
  // prefix.
  render: () => (
    <Box {...row} gap={8}>
      {names.map((name) => (
        <Box key={name} width={82} alignItems="center" gap={4}>
          <Icon.Monochrome name={name} size="md" />
          <Typography variant="body_xs_regular" numberOfLines={2} textAlign="center">
            {name.slice('icon.'.length)}
          </Typography>
        </Box>
      ))}
    </Box>
  ),
};
