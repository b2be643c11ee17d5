/*
 * Draws a pressable summary of a program: category and title on top, its settings in a grid below.
 * The window size and the design tokens are read first, then either the skeleton or the card is
 * returned. Each entry of the blocks is handed on unchanged to a ProgramBlock, which draws itself.
 */
import { useWindowDimensions } from 'react-native';
import type { AnyIcon } from '../../model/AnyIcon';
import { Tag } from '../badges/Tag';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Grid } from '../layout/Grid';
import { Typography } from '../Typography';
import { CardFrame } from './CardFrame';
import { DashboardProgramCardSkeleton } from './DashboardProgramCardSkeleton';
import { ProgramBlock, type ProgramBlockProps } from './ProgramBlock';

interface DashboardProgramCardProps {
  title: string;
  /** The program's category. */
  tag?: string;
  /** Its settings, two in a line. */
  blocks: readonly ProgramBlockProps[];
  /** The icon that hints at what a press does. */
  iconMonochromeName?: AnyIcon;
  /**
   * Its presence also decides whether the icon is shown, so a card that can't be pressed gives no
   * hint of a press.
   */
  onPress?: () => void;
  isLoading?: boolean;
  accessibilityLabel?: string;
}

/** The program that an appliance is set to. */
export function DashboardProgramCard(props: DashboardProgramCardProps) {
  // The default icon applies when the name is undefined, and the icon still stays hidden without
  // onPress.
  const { title, tag, blocks, iconMonochromeName = 'icon.common.chevron-right' } = props;
  const { onPress, isLoading = false, accessibilityLabel } = props;
  const { programCard } = useDesignSystem().componentTkn;
  // Dividing by the font scale gives the width as the text feels it. A window 390 wide gives 390
  // at scale 1, so each block spans 4 columns; at scale 1.3 it gives 300, which is below 340, so
  // the span is left undefined. Exactly 340 still counts as wide.
  const { width, fontScale } = useWindowDimensions();
  // On a narrow screen or with a large font, each text needs the full width.
  const span = width / fontScale < 340 ? undefined : 4;
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // when isLoading changes.
  if (isLoading) return <DashboardProgramCardSkeleton accessibilityLabel={accessibilityLabel} />;
  // The blocks use their label as React key, so the labels within one card must differ.
  return (
    <CardFrame
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      borderRadius={programCard.kuv_comp_programCard_cornerRadius}
      padding={programCard.kuv_comp_programCard_padding}
      gap={programCard.kuv_comp_programCard_gap}
    >
      <Box flexDirection="row" alignItems="flex-start" justifyContent="space-between" gap={8}>
        <Box flexShrink={1} gap={4}>
          {!!tag && <Tag label={tag} />}
          <Typography variant="title_xs">{title}</Typography>
        </Box>
        {onPress && <IconMonochrome name={iconMonochromeName} />}
      </Box>
      <Grid.Row>
        {blocks.map((block) => (
          <Grid.Col key={block.label} span={span}>
            <ProgramBlock {...block} />
          </Grid.Col>
        ))}
      </Grid.Row>
    </CardFrame>
  );
}

DashboardProgramCard.displayName = 'Cards.DashboardProgram';
