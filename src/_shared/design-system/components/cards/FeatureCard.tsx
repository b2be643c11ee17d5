/*
 * Shows an offer or decision as an illustration with texts and up to two buttons. It supplies the
 * featureCard tokens and the button row, and leaves the layout of illustration and texts to
 * IllustratedCard. While loading, IllustratedSkeleton takes its place with the same frame.
 */
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { ButtonRecord } from '../../model/ButtonRecord';
import { Box } from '../Box';
import { ActionButton } from '../button/ActionButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { IllustratedCard } from './IllustratedCard';
import { IllustratedSkeleton } from './IllustratedSkeleton';

interface FeatureCardProps {
  /** The only one so far. */
  variant?: 'service';
  illustrationName?: IllustrationName;
  title?: string;
  description?: string;
  button?: ButtonRecord;
  /**
   * May be given without the first button; the row appears as soon as one of the two exists.
   */
  buttonSecondary?: ButtonRecord;
  isLoading?: boolean;
}

/** Something that can be used or decided on, with its buttons. */
export function FeatureCard(props: FeatureCardProps) {
  const { illustrationName, title, description, button, buttonSecondary, isLoading } = props;
  const { featureCard } = useDesignSystem().componentTkn;
  // Shared by skeleton and card, so that padding and corners don't change when loading ends.
  const frame = {
    padding: featureCard.kuv_comp_featureCard_padding,
    borderRadius: featureCard.kuv_comp_featureCard_cornerRadius,
  };
  // The skeleton takes flags instead of contents, hence the double negation. Title and description
  // are drawn regardless of the props, as they may not have arrived yet.
  if (isLoading) {
    return (
      <IllustratedSkeleton {...frame} illustrationName={!!illustrationName} title description buttons={!!button} />
    );
  }
  // The secondary look is set before the record is spread, so a variant in the record itself would
  // win. The button row is left out entirely without buttons, which also saves its top padding.
  return (
    <IllustratedCard
      {...frame}
      illustrationName={illustrationName}
      title={title}
      description={description}
      gap={featureCard.kuv_comp_featureCard_gapIcon}
      gapText={featureCard.kuv_comp_featureCard_gapText}
    >
      {(button || buttonSecondary) && (
        <Box flexDirection="row" flexWrap="wrap" gap={8} paddingTop={featureCard.kuv_comp_featureCard_gapButton}>
          {button && <ActionButton {...button} />}
          {buttonSecondary && <ActionButton variant="secondary" {...buttonSecondary} />}
        </Box>
      )}
    </IllustratedCard>
  );
}

FeatureCard.displayName = 'Cards.Feature';
