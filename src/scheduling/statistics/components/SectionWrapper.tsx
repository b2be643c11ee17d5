/*
 * Lays out a section: title, subtitle and link above the content. The badge stands in the row of
 * the title, so `showBadgeNew` has no effect without a title.
 */
import type { ReactNode } from 'react';
import { BadgeStandard } from '@/_shared/design-system/components/badges/BadgeStandard';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

interface SectionWrapperProps {
  title?: string;
  /**
   * Expected in the user's language already, like `title`; only the badge and the link are
   * translated here.
   */
  subtitle: string;
  showBadgeNew?: boolean;
  /**
   * Its presence alone decides whether the link is shown, so a caller with nothing to explain has
   * to pass undefined, not an empty function.
   */
  onMoreInfo?: () => void;
  children?: ReactNode;
}

export const SectionWrapper = ({ title, subtitle, showBadgeNew, onMoreInfo, children }: SectionWrapperProps) => (
  <Box gap={12} testID="statistics-section">
    <Box gap={4} alignItems="flex-start">
      {!!title && (
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={8}>
          <SectionTitle>{title}</SectionTitle>
          {showBadgeNew && <BadgeStandard type="extended" label={translate('GLOBALS.GENERAL.NEW')} />}
        </Box>
      )}
      <Typography variant="body_sm_regular">{subtitle}</Typography>
      {onMoreInfo && <LinkButton label={translate('GLOBALS.GENERAL.MORE_INFO')} onPress={onMoreInfo} />}
    </Box>
    {children}
  </Box>
);
