/*
 * Draws a BadgeExtended in one of a few fixed colour pairs, chosen by name.
 */
import { View } from 'react-native';
import { BadgeExtended } from '@/_shared/design-system/components/badges/BadgeExtended';
import { theme } from '@/_shared/design-system/model/kitTheme';

const { colors } = theme;
/**
 * The keys are also the type of the `variant` prop, so an entry added here is accepted at once.
 * Both colours are spread onto the badge as props.
 */
const variants = {
  'solid-blue': { backgroundColor: colors['blue-100'], color: colors['white-100'] },
  'solid-grey': { backgroundColor: colors['grey-100'], color: colors['white-100'] },
  'light-blue': { backgroundColor: colors['blue-200'], color: colors['blue-700'] },
} as const;

interface KitBadgeProps {
  label: string;
  variant?: keyof typeof variants;
}

/** A word on a coloured pill, such as "NEW". */
export const KitBadge = ({ label, variant = 'solid-blue' }: KitBadgeProps) => (
  <View>
    <BadgeExtended label={label} {...variants[variant]} />
  </View>
);
