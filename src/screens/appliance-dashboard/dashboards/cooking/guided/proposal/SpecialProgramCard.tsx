/*
 * Draws a card with a picture next to the title and, below them, a row for each setting. It has no
 * state and translates nothing, so the callers pass finished texts. Entries that are false are
 * left out before the rows are drawn.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { contentPicture, packagedAddress } from '@/media/pictures/model/contentPicture';

/**
 * The card uses `label` as the key of its row, so two lines of one card mustn't have the same
 * label. Without a `value`, the row has only the icon and the label.
 */
export interface ProposalLine {
  icon: AnyIcon;
  label: string;
  value?: string;
}

/**
 * A given `picture` takes the place of the one found through `food`, for which 'CHICKEN' would
 * lead to `GUIDED.CHICKEN`.
 */
interface SpecialProgramCardProps {
  title: string;
  subtitle?: string;
  /** The identifier of what is cooked. */
  food?: string;
  /** The picture's address, by default that of the food. */
  picture?: string;
  /**
   * Allowing false lets a caller write `condition && line` directly in the list.
   */
  lines?: readonly (ProposalLine | false)[];
}

/** The header of a proposal: the food, the program, and its settings. */
export const SpecialProgramCard = ({ title, subtitle, food, picture, lines }: SpecialProgramCardProps) => (
  <CardFrame borderRadius={10} padding={16} gap={16} testID="proposal">
    <Box flexDirection="row" alignItems="center" gap={14}>
      <Picture
        source={contentPicture('recipe', picture ?? packagedAddress(`GUIDED.${food}`))}
        width={96}
        height={72}
        borderRadius={8}
      />
      <Box flex={1}>
        <SectionTitle>{title}</SectionTitle>
        {!!subtitle && <Typography variant="body_md_regular">{subtitle}</Typography>}
      </Box>
    </Box>
    {lines
      ?.filter((line) => line !== false)
      .map(({ icon, label, value }) => (
        <Box key={label} flexDirection="row" alignItems="center" gap={12}>
          <IconMonochrome name={icon} />
          <Box flex={1}>
            <Typography variant="body_md_regular">{label}</Typography>
          </Box>
          {!!value && <Typography variant="body_md_bold">{value}</Typography>}
        </Box>
      ))}
  </CardFrame>
);
