/*
 * Draws a list's title with either a subtitle or a sort button next to it. It keeps no order of
 * its own: the parent holds `inverted` and changes it in `sort`.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';

/** Its texts are keys. */
interface HeaderProps {
  isSymbolsAndAdditivies?: boolean;
  /**
   * Its presence also removes the sort button, as such a list has a fixed order.
   */
  specialHeader?: { title: string; subtitle?: string };
  labelHint?: string;
  categoryTitle?: string;
  sort: () => void;
  /**
   * Chooses the icon only: the descending arrow if true.
   */
  inverted: boolean;
}

/** Above a list of hints: its title, and the button that turns its order round. */
export function Header({
  isSymbolsAndAdditivies,
  specialHeader,
  labelHint,
  categoryTitle,
  sort,
  inverted,
}: HeaderProps) {
  // A list of symbols has its title in the page's frame instead.
  if (isSymbolsAndAdditivies) return null;
  // An empty `labelHint` gives way to `categoryTitle`, but an empty special title doesn't, as `??`
  // passes over null and undefined only.
  const title = specialHeader?.title ?? (labelHint || categoryTitle);
  return (
    <Box flexDirection="row" alignItems="center" gap={16}>
      <Box flex={1} gap={4}>
        {!!title && <SectionTitle variant="title_md">{translate(title)}</SectionTitle>}
        {!!specialHeader?.subtitle?.trim() && (
          <Typography variant="body_md_regular">{translate(specialHeader.subtitle)}</Typography>
        )}
      </Box>
      {!specialHeader && (
        <Button.Icon
          variant="secondary"
          iconMonochromeName={GlyphMap[inverted ? 'alphasort-arrow-desc' : 'alphasort-arrow-asc']}
          accessibilityLabel={translate('HINTS.SORT')}
          onPress={sort}
        />
      )}
    </Box>
  );
}
