/*
 * Centres an illustration in a white circle above the page variant of `EmptyState`, with an
 * optional button below. The button and the illustration's name are taken out of the props and
 * drawn here, so only the remaining texts are passed on to `EmptyState`.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { EmptyState, type EmptyStateProps } from '@/_shared/design-system/components/page/EmptyState';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';

/** The empty state of an inventory or a shopping list. */
export function FoodEmptyState({ illustrationName = 'GROCERIES', button, ...texts }: Omit<EmptyStateProps, 'variant'>) {
  return (
    <View style={styles.block}>
      <View style={[styles.holder, shadows.little]}>
        <Illustration name={illustrationName} size="md" />
      </View>
      <EmptyState variant="page" {...texts} />
      {button && (
        <View style={styles.button}>
          <ActionButton {...button} isFullWidth />
        </View>
      )}
    </View>
  );
}

/**
 * The holder is a circle because its radius of 60 is half its side of 120. `flexGrow` lets the
 * block fill a taller parent, which is what centres the content vertically.
 */
const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 48 },
  holder: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 60,
    backgroundColor: colors.solidWhite,
  },
  button: { width: '70%' },
});
