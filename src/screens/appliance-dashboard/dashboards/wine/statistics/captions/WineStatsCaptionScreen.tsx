import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { captions } from './model/captions';
import { WineStatsCaptionCard } from './WineStatsCaptionCard';

/** Explains the page about the cellar's value. */
export const WineStatsCaption = () => (
  <PageFrame
    title={translate('WC.VIRTUAL_WINE_STATS_CAPTION.TITLE')}
    subtitle={translate('WC.VIRTUAL_WINE_STATS_CAPTION.DESCRIPTION')}
  >
    {captions.map((caption) => (
      <WineStatsCaptionCard key={caption.picture} {...caption} />
    ))}
  </PageFrame>
);
