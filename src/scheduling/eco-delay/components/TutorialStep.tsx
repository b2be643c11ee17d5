/*
 * Shows the tutorial's pages as a column of cards, each with a picture beside its title and text.
 * Both the first step of the setup and the help page use it, so it brings no frame or button of
 * its own.
 */
import type { TutorialPage } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { VisualView } from '@/_shared/blocks/tutorial/VisualView';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { stepsDataEcoDelayStart } from '../model/stepsDataEcoDelayStart';

const PICTURE = 120;

/**
 * The whole page is passed as the visual, because stepsDataEcoDelayStart merges the picture's
 * fields into it.
 */
const TutorialCard = (page: TutorialPage) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap={16}
    padding={16}
    borderWidth={1}
    borderColor={colors.disabled}
    borderRadiusKey="kuv_sem_border_radius_lg"
    backgroundColorKey="kuv_sem_color_surface_containerLow"
  >
    <Box width={PICTURE} height={PICTURE}>
      <VisualView visual={page} />
    </Box>
    <Box flex={1} gap={4}>
      <Typography variant="body_md_bold" color={colors.green} headingLevel={2}>
        {page.title}
      </Typography>
      <Typography variant="body_sm_regular">{page.description}</Typography>
    </Box>
  </Box>
);

export function TutorialStep() {
  // The pictures come from the configuration's assets, so the pages are built on render. Their
  // titles serve as keys and have to differ.
  const assets = useAppSelector(configSlice.selectors.getAssets);
  return (
    <Box gap={12}>
      {stepsDataEcoDelayStart(assets).map((page) => (
        <TutorialCard key={page.title} {...page} />
      ))}
    </Box>
  );
}
