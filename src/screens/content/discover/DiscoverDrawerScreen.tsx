/*
 * Shows news and promotions under two tabs and marks the news as seen. Being shown is enough: an
 * effect clears the flag from which `DiscoverButton` takes its dot, whichever tab is selected.
 */
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { configSlice } from '@/services/configuration/state/configSlice';
import { NewsSection } from './components/NewsSection';
import { PromoSection } from './components/PromoSection';
import { ALL_NEWS } from './model/news';

/** News and promotions, drawn up over the home. */
export function DiscoverDrawerScreen() {
  const dispatch = useAppDispatch();
  const hasNews = useAppSelector(configSlice.selectors.getNewDiscovery);
  const [tab, setTab] = useState<'news' | 'promotions'>('news');
  // Kept here because `NewsSection` is unmounted while the promotions are shown; the chosen
  // category thus survives a change of tabs.
  const [category, setCategory] = useState(ALL_NEWS);

  useEffect(() => {
    // The check saves a dispatch when nothing is new. As `hasNews` is a dependency, a flag set
    // again while the drawer is open is cleared too.
    if (hasNews) dispatch(configSlice.actions.storeNewDiscovery(false));
  }, [dispatch, hasNews]);

  // `as const` keeps the ids as 'news' and 'promotions' rather than plain strings, in line with
  // the type of `tab`.
  const tabs = [
    { id: 'news', label: translate('NEWS.TAB') },
    { id: 'promotions', label: translate('PROMO.SECTION.TAB') },
  ] as const;
  return (
    <PageFrame title={translate('NEWS.TITLE')} isLeftClose isScrollable={false}>
      <Box flex={1} gap={12}>
        <TabBar tabs={tabs} selected={tab} onSelect={setTab} />
        {tab === 'news' ? <NewsSection selected={category} setSelected={setCategory} /> : <PromoSection />}
      </Box>
    </PageFrame>
  );
}
