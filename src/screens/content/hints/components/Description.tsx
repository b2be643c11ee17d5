/*
 * Shows at most four lines of a text that the caller has already translated, and nothing unless
 * `isVisible` is set.
 */
import { Typography } from '@/_shared/design-system/components/Typography';

interface DescriptionProps {
  isVisible?: boolean;
  descriptionCategory?: string;
  categoryDescription?: string;
}

export const Description = ({ isVisible, descriptionCategory, categoryDescription }: DescriptionProps) =>
  isVisible && (descriptionCategory || categoryDescription) ? (
    <Typography variant="body_md_regular" numberOfLines={4}>
      {descriptionCategory}
    </Typography>
  ) : null;
