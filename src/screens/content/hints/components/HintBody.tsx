import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { drawMarkup } from '@/app/frame/translations/drawMarkup';
import { linesOf } from '../model/hintLayout';

/** The text of a hint, line by line. Its bullets may have bold words and links. */
export const HintBody = ({ body }: { body: string }) =>
  linesOf(translate(body)).map(({ text, isBullet }) => (
    <Box key={text} flexDirection="row" gap={8}>
      {isBullet && <Typography variant="body_md_regular">-</Typography>}
      <Typography variant="body_md_regular" style={{ flex: 1 }}>
        {isBullet ? drawMarkup(text, {}) : text.replaceAll('**', '')}
      </Typography>
    </Box>
  ));
