/*
 * Shows an item's tags as pills with a remove button each, below a title with a single button for
 * adding or editing. It keeps no state: presses are only reported, and a pill goes when the caller
 * passes a list without it. An empty list gets a hint instead of pills, and another label and icon
 * on the button.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { shownName } from '../../model/shownName';

interface TagsSectionProps {
  /**
   * Must not contain duplicates, as the tag itself is the React key of its pill.
   */
  tags: readonly string[];
  /**
   * Called for both labels of the button, so it also has to work with an empty list.
   */
  onEdit: () => void;
  /**
   * Gets the tag as it is in `tags`, not the text from `shownName`, so the caller can find it by
   * comparison.
   */
  onRemove: (tag: string) => void;
}

export function TagsSection({ tags, onEdit, onRemove }: TagsSectionProps) {
  const isEmpty = tags.length === 0;
  return (
    <Box gap={isEmpty ? 0 : 8} paddingLeft={16}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <SectionTitle variant="body_md_bold">{translate('GLOBALS.GENERAL.TAGS')}</SectionTitle>
        <ActionButton
          variant="ghost"
          size="sm"
          label={translate(isEmpty ? 'GLOBALS.GENERAL.ADD_TAGS' : 'GLOBALS.GENERAL.EDIT_TAGS')}
          iconMonochromeName={GlyphMap[isEmpty ? 'add-circle' : 'pencil']}
          onPress={onEdit}
        />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap={8}>
        {isEmpty && (
          <Typography variant="body_sm_regular" color={colors.doveGrey}>
            {translate('REF.INVENTORY.NO_TAGS')}
          </Typography>
        )}
        {tags.map((tag) => (
          <View key={tag} style={styles.pill} testID="item-tag">
            <Typography variant="body_sm_bold" color={colors.veniceBlu} numberOfLines={1} style={styles.name}>
              {shownName(tag)}
            </Typography>
            <IconButton
              size="sm"
              color={colors.veniceBlu}
              iconMonochromeName={GlyphMap['x-close']}
              accessibilityLabel={translate('REF.SMART_INVENTORY.REMOVE_NAMED', { name: shownName(tag) })}
              onPress={() => onRemove(tag)}
            />
          </View>
        ))}
      </Box>
    </Box>
  );
}

/**
 * `maxWidth` keeps a pill within the row and `flexShrink` lets the name give way, so a long tag is
 * cut and its remove button keeps its room.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingStart: 14,
    borderRadius: 24,
    backgroundColor: colors.botticelli,
  },
  name: { flexShrink: 1 },
});
