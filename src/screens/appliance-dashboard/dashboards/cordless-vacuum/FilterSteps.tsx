/*
 * Draws the cleaning steps as numbered rows, each with a picture, a title and a description. The
 * step's name is the React key and also leads to the picture and both texts, so a name must not
 * occur twice in one filter, and a new step needs its texts under `CVC.HELP`.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { contentPicture, packagedAddress } from '@/media/pictures/model/contentPicture';
import { pictureOfStep, type filterCareOf } from './model/filterCare';

/**
 * The width and height of the picture's box. It's fixed, so the texts of all rows start at the
 * same edge.
 */
const PICTURE = 88;

/** The instructions for cleaning a filter. All steps are on one page, as nobody wants to swipe with wet hands. */
export const FilterSteps = ({ steps }: Pick<NonNullable<ReturnType<typeof filterCareOf>>, 'steps'>) => (
  <Box gap={8}>
    {steps.map((step, index) => (
      <Box
        key={step}
        flexDirection="row"
        alignItems="center"
        gap={16}
        padding={12}
        backgroundColorKey="kuv_sem_color_surface_containerLow"
        borderRadiusKey="kuv_sem_border_radius_lg"
      >
        <Box width={PICTURE} height={PICTURE}>
          <Picture
            source={contentPicture('hint', packagedAddress(pictureOfStep(step)))}
            height={PICTURE}
            borderRadius={12}
          />
        </Box>
        <Box flex={1} gap={4}>
          <Typography variant="body_md_bold">{`${index + 1}. ${translate(`CVC.HELP.${step}.TITLE`)}`}</Typography>
          <Typography variant="body_sm_regular">{translate(`CVC.HELP.${step}.DESCRIPTION`)}</Typography>
        </Box>
      </Box>
    ))}
  </Box>
);
