/*
 * Shows a figure in large type above its title and subtitle, with an optional picture on top.
 */
import { Image, type ImageProps } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { languageTag } from '@/app/core/languageTag';

interface NumericGraphProps {
  /**
   * The type decides the format: the number 1234 is written the way of the app's language, while a
   * string stays as it is, so a text with a unit can be passed too.
   */
  number: number | string;
  title: string;
  subtitle: string;
  icon3d?: Pick<ImageProps, 'source' | 'resizeMode' | 'style'>;
}

/** One large figure. */
export const NumericGraph = ({ number, title, subtitle, icon3d }: NumericGraphProps) => (
  <Panel>
    {icon3d && <Image {...icon3d} />}
    <Box accessible testID="numeric-graph">
      <Typography variant="title_lg">
        {typeof number === 'number' ? number.toLocaleString(languageTag()) : number}
      </Typography>
      <Typography variant="body_md_bold">{title}</Typography>
      <Typography variant="body_sm_regular">{subtitle}</Typography>
    </Box>
  </Panel>
);
