/*
 * Draws the icon, title and description of a program from its name alone, without reading the
 * store. The program name serves as a text key itself and is also the stem of the key for the
 * description.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { programIconOf } from '../model/programIcons';

/** A program's name and description at the top of its page. For a favourite it's the favourite's name. */
export function AcGroupDetailsSection({ programName, favouriteName }: { programName: string; favouriteName?: string }) {
  // A favourite's name replaces only the title; icon and description still come from the program.
  // An empty favourite name would be shown as it is, since only null and undefined fall back to
  // the translation.
  return (
    <Box flexDirection="row" alignItems="center" gap={16}>
      <Box
        padding={12}
        borderRadiusKey="kuv_sem_border_radius_lg"
        backgroundColorKey="kuv_sem_color_indicator_tertiary"
      >
        <IconMonochrome name={programIconOf(programName)} size="md" colorKey="kuv_sem_color_accent_primary" />
      </Box>
      <Box flex={1}>
        <SectionTitle>{favouriteName ?? translate(programName)}</SectionTitle>
        <Typography variant="body_md_regular" colorKey="kuv_sem_color_onSurface_secondary">
          {translate(`${programName}_DESCRIPTION`)}
        </Typography>
      </Box>
    </Box>
  );
}
