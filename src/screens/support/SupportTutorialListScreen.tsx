/*
 * Shows the tutorial cards received as route parameters in a scrolling list under a fixed bar.
 * Each card's fields are spread into a highlight card, so a card brings its own press handler.
 * Neither the store nor the cloud is asked, which is why useHelpFirst has to be told when the
 * cards are no longer usable.
 */
import { useState } from 'react';
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { Typography } from '@/_shared/design-system/components/Typography';
import { pageColumn } from '@/_shared/design-system/model/pageColumn';
import { SafeAreaPage } from '@/_shared/kuv-ui/components/SafeAreaPage';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useHelpFirst } from './useHelpFirst';

/** The tutorials that the page before has handed over. */
export function SupportTutorialListScreen() {
  // May be undefined, hence the optional chaining below. One card that still has its onPress is
  // enough to count the list as intact.
  const { supportTemplateData } = useKuvRoute<'SupportTutorialList'>().params;
  const { colors, spacing, borders } = useDesignSystem().semanticTkn;
  // Turns true at any offset above 0 and colours the line under the bar. The line keeps its width
  // and is merely transparent at the top, so the content doesn't jump when scrolling begins.
  const [isScrolled, setIsScrolled] = useState(false);
  // After a reload the cards have lost what they open.
  useHelpFirst(!!supportTemplateData?.some(({ onPress }) => onPress));

  return (
    <SafeAreaPage wrapperStyle={{ paddingTop: 0 }}>
      <PageBar title={translate('SUPPORT.TUTORIAL_LIST.HEADER')} leftAction={NavigationService.goBack} />
      <DSScrollView
        key="support-tutorial-list"
        bounces={false}
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        style={{
          borderTopWidth: borders.kuv_sem_border_weight_1,
          borderTopColor: isScrolled ? colors.kuv_sem_color_stroke_divider_primary : 'transparent',
        }}
        contentContainerStyle={[pageColumn, { gap: spacing.kuv_sem_spacing_xxl, padding: spacing.kuv_sem_spacing_xl }]}
      >
        <Typography variant="body_sm_regular">{translate('SUPPORT.TUTORIAL_LIST.TITLE')}</Typography>
        {supportTemplateData?.map((card) => (
          <Cards.Highlight key={card.title} {...card} />
        ))}
      </DSScrollView>
    </SafeAreaPage>
  );
}
