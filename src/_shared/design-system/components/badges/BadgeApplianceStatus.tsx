/*
 * Looks up the dot's colours and label for a variant and hands them to `BadgeDot`.
 */
import { translate } from '@/app/core/translate';
import { badgeApplianceStatusVariants, type BadgeApplianceStatusVariant } from '../../model/badgeVariants';
import { useDesignSystem } from '../DesignSystemProvider';
import { BadgeDot } from './BadgeDot';

interface BadgeApplianceStatusProps {
  variant: BadgeApplianceStatusVariant;
  accessibilityLabel?: string;
}

/**
 * For a variant that the table lacks: the dot is invisible but still takes up its space.
 */
const unknown = { backgroundColor: 'transparent', accessibilityLabel: '' };

/** Whether an appliance is connected and can be controlled from here. */
export function BadgeApplianceStatus({ variant, accessibilityLabel }: BadgeApplianceStatusProps) {
  const { semanticTkn } = useDesignSystem();
  const variants = badgeApplianceStatusVariants({ semanticTokens: semanticTkn });
  // The variant's label is a translation key, so it's split from the colours and translated. A
  // blank translation becomes "normal", because a dot without a label is ignored by screen
  // readers.
  const { accessibilityLabel: key, ...dot } = variants[variant] ?? unknown;
  return <BadgeDot {...dot} accessibilityLabel={accessibilityLabel ?? (translate(key).trim() || 'normal')} />;
}

BadgeApplianceStatus.displayName = 'Badge.ApplianceStatus';
BadgeApplianceStatus.isBadgeApplianceStatusComponent = true;
