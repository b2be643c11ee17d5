/*
 * Draws one row from what skyOf returns: the picture first, then the temperature above the text in
 * the width that remains. It holds no state and formats nothing itself.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { skyOf } from '../model/sky';

export const CurrentWeather = ({ temperature, text, picture }: ReturnType<typeof skyOf>) => (
  <Box flexDirection="row" alignItems="center" gap={16}>
    <Illustration name={picture} size="sm" />
    <Box flex={1}>
      <Typography variant="title_md">{temperature}</Typography>
      <Typography variant="body_md_regular">{text}</Typography>
    </Box>
  </Box>
);
