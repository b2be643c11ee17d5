/*
 * Leads to the options that the page doesn't place itself, and shows what was added among them.
 * The extras are derived from the open draft, and the chips from the extras, so neither is kept as
 * state here. Removing a chip sends its reset values to `open.change`; the chip goes once the
 * draft holds the program's own value again. Only the drawer's visibility is local.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { Options } from '../hooks/useOptions';
import { detailText } from '../model/detailText';
import { changedOptions, extraOptions } from '../model/switchRows';
import { MoreOptionsDrawer } from './MoreOptionsDrawer';

interface ProgramOptionItemProps {
  title: string;
  /**
   * Both disables the close button and explains why; without a reason the button works.
   */
  disabledReason?: string;
  onIconPress: () => void;
}

/**
 * The button shows only an icon, so its accessibility label names the option that it removes.
 */
const ProgramOptionItem = ({ title, disabledReason, onIconPress }: ProgramOptionItemProps) => (
  <Box style={styles.chip} backgroundColorKey="kuv_sem_color_indicator_tertiary">
    <Typography variant="body_md_bold" style={styles.title}>
      {title}
    </Typography>
    <IconButton
      iconMonochromeName="icon.common.close"
      accessibilityLabel={detailText('REMOVE_OPTION', { title })}
      isDisabled={!!disabledReason}
      disabledReason={disabledReason}
      onPress={onIconPress}
    />
  </Box>
);

/** The way to the options that have no place on the page, and a chip for each that was added. */
export function MoreOptionsContainerView({ options, placed }: { options: Options; placed: readonly string[] }) {
  // One reason locks the whole section: it disables the row and each chip's button, and hides the
  // reset link.
  const { open, lockedReason } = options;
  const [isVisible, setIsVisible] = useState(false);
  const extras = extraOptions(open.draft, placed);
  // An extra is listed only while it's on and differs from the program's own value, so proposed
  // options get no chip, apart from soaking.
  const chips = changedOptions(extras);
  // Tests the extras and not the chips: the way to the drawer stays while nothing has been added.
  if (extras.length === 0) return null;

  // The reset link appears from two chips upwards, as a single one has its own button. It applies
  // each chip's reset in turn, one change per option.
  return (
    <PageSection>
      <ItemSemantic
        title={translate('WASHING_CMD&CTRL.DRAWER_PROGRAM_CYCLE_MORE_OPTIONS.TITLE')}
        leadingIcon={{ iconMonochromeName: GlyphMap['add-circle'] }}
        interactionType="navigation"
        isEnabledByChildren={!lockedReason}
        disabledReason={lockedReason}
        onPress={() => setIsVisible(true)}
        testID="more-options"
      />
      {chips.length > 0 && (
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={8}>
          {chips.map(({ key, title, reset }) => (
            <ProgramOptionItem
              key={key}
              title={title}
              disabledReason={lockedReason}
              onIconPress={() => open.change(reset)}
            />
          ))}
          {chips.length > 1 && !lockedReason && (
            <LinkButton
              label={translate('GLOBALS.GENERAL.RESET')}
              onPress={() => chips.forEach(({ reset }) => open.change(reset))}
            />
          )}
        </Box>
      )}
      <MoreOptionsDrawer options={options} placed={placed} isVisible={isVisible} onClose={() => setIsVisible(false)} />
    </PageSection>
  );
}

/**
 * The title may shrink within the chip's full width, so a long one wraps and leaves room for the
 * close button.
 */
const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', paddingStart: 12, borderRadius: 8 },
  title: { flexShrink: 1 },
});
