/*
 * Lays out the promotions page: a carousel of deals above the grid of partners. The status from
 * useDeals chooses what the upper part shows, while Partners loads and fails on its own, so
 * trouble with the deals doesn't hide the partners. Titled gives a heading to the parts that don't
 * bring their own; the carousel takes the title as a prop.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CardCarousel } from '@/_shared/design-system/components/contents/CardCarousel';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { DealCard } from './DealCard';
import { noDeals } from './noDeals';
import { Partners } from './Partners';
import { useDeals } from './useDeals';

const Titled = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box gap={12}>
    <SectionTitle>{title}</SectionTitle>
    {children}
  </Box>
);

/** The deals, and the partners who offer them. */
export function PromoSection() {
  // An undefined status means that there is at least one deal. The others, 'loading', 'failed' and
  // 'empty', come only with an empty list.
  const { deals, status, reload } = useDeals();
  const { sizes } = useDesignSystem().semanticTkn;
  const title = translate('PROMO.SECTION.DEALS_TITLE');
  // Loading shares the branch with the finished carousel, so the introduction and the title stay
  // in place while the cards arrive. Of the remaining two, 'empty' gets a message without a retry,
  // since the request did succeed, and 'failed' gets a PageStatus that can call reload.
  return (
    <DSScrollView style={styles.page} contentContainerStyle={styles.column}>
      {status === undefined || status === 'loading' ? (
        <Box gap={16}>
          <Typography variant="body_md_regular" colorKey="kuv_sem_color_onSurface_secondary">
            {translate('PROMO.SECTION.INTRO')}
          </Typography>
          <CardCarousel
            title={title}
            button={{
              label: translate('GLOBALS.GENERAL.SEE_ALL'),
              onPress: () => NavigationService.navigate(Screen.Deals),
            }}
            data={deals}
            width={sizes.kuv_sem_size_200}
            isLoading={status === 'loading'}
            showPageControls
            renderItem={(deal, _, cardWidth) => <DealCard deal={deal} cardWidth={cardWidth} />}
          />
        </Box>
      ) : (
        <Titled title={title}>
          {status === 'empty' ? (
            <EmptyState variant="section" {...noDeals()} />
          ) : (
            <PageStatus status={status} onRetry={reload} />
          )}
        </Titled>
      )}
      <Titled title={translate('PROMO.SECTION.PARTNERS_TITLE')}>
        <Partners />
      </Titled>
    </DSScrollView>
  );
}

/**
 * The negative margin cancels a page padding of 16, so the scroll view reaches the screen's edges,
 * and the column puts the same 16 back inside it. Change both together, or the content no longer
 * lines up with the rest of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, marginHorizontal: -16 },
  column: { gap: 24, paddingHorizontal: 16, paddingBottom: 48 },
});
