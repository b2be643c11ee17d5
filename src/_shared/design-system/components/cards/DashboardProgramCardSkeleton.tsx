/*
 * Stands in for the dashboard's program card while its data loads. It builds the same outline, a
 * title line with an icon square beside it and a grid of settings under them, and takes padding
 * and gap from the same programCard tokens as the real card, so the content shifts little when it
 * arrives.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Grid } from '../layout/Grid';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonFrame } from '../layout/SkeletonFrame';
import { SkeletonLine } from '../layout/SkeletonLine';
import { ProgramBlock } from './ProgramBlock';

/**
 * These serve as React keys and set how many placeholder blocks appear, here four. They are not
 * shown.
 */
const blocks = ['a', 'b', 'c', 'd'];

export function DashboardProgramCardSkeleton({ accessibilityLabel }: { accessibilityLabel?: string }) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { borders, sizes } = semanticTkn;
  // Each ProgramBlock gets isLoading, so it returns its own skeleton before it uses label, value
  // or icon. The empty and placeholder values are there because its props require them.
  return (
    <SkeletonFrame
      borderRadius={borders.kuv_sem_border_radius_md}
      padding={componentTkn.programCard.kuv_comp_programCard_padding}
      accessibilityLabel={accessibilityLabel}
    >
      <Box gap={componentTkn.programCard.kuv_comp_programCard_gap}>
        <Box flexDirection="row" justifyContent="space-between">
          <SkeletonLine
            marginTop={sizes.kuv_sem_size_4}
            height={sizes.kuv_sem_size_20}
            width="70%"
            borderRadius={sizes.kuv_sem_size_12}
          />
          <SkeletonBlock
            width={sizes.kuv_sem_size_24}
            height={sizes.kuv_sem_size_24}
            borderRadius={borders.kuv_sem_border_radius_md}
          />
        </Box>
        <Grid.Row>
          {blocks.map((block) => (
            <Grid.Col key={block} span={4}>
              <ProgramBlock state="default" label="" value="" icon="icon.cross.placeholder" isLoading />
            </Grid.Col>
          ))}
        </Grid.Row>
      </Box>
    </SkeletonFrame>
  );
}

DashboardProgramCardSkeleton.displayName = 'DashboardProgramCardSkeleton';
