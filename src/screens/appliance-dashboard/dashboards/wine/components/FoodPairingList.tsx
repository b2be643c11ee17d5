/*
 * Shows the dishes that go with a wine as a row of pictures that scrolls sideways under a heading
 * that folds it. Codes are first reduced to those with a translation key; the same key then gives
 * the name on a card, while the code gives the address of its picture. Whether the row is open is
 * held by the list and passed down to the heading, which just reports presses.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { gradientFill } from '@/_shared/kuv-ui/components/charts/gradientFill';
import { translate } from '@/app/core/translate';
import { foodAddress, foodKey } from './model/foods';

interface CollapsibleSectionHeaderProps {
  title: string;
  isOpened: boolean;
  onPress: () => void;
}

/**
 * Only the icon can be pressed, not the title beside it. The button therefore repeats the title as
 * its label, and tells a screen reader whether the section is expanded, which sighted users see
 * from the plus or minus.
 */
const CollapsibleSectionHeader = ({ title, isOpened, onPress }: CollapsibleSectionHeaderProps) => (
  <View style={styles.header}>
    <Typography variant="title_xs" headingLevel={2} style={styles.title}>
      {title}
    </Typography>
    <CustomPressable
      accessibilityLabel={title}
      accessibilityState={{ expanded: isOpened }}
      onPress={onPress}
      testID="fold-pairings"
    >
      <IconMonochrome name={isOpened ? 'icon.commmon.minus' : 'icon.commmon.plus'} color={colors.veniceBlu} />
    </CustomPressable>
  </View>
);

/**
 * The name lies on top of the picture and is cut to one line, so a long one can't grow over the
 * dish.
 */
const FoodPairingImageCard = ({ value, uri }: { value: string; uri: string }) => (
  <View style={styles.card}>
    <Picture source={{ uri }} />
    <View style={styles.shade}>
      <Typography variant="body_sm_bold" color={colors.solidWhite} numberOfLines={1} style={styles.name}>
        {value}
      </Typography>
    </View>
  </View>
);

/** A collapsible row with the dishes that match a wine. Dishes without a translation are left out. */
export function FoodPairingList({ foods }: { foods: readonly string[] }) {
  // Open at first. The choice is lost when the list is unmounted.
  const [isOpened, setIsOpened] = useState(true);
  // The cards below rely on this filter: their `?? ''` satisfies the type and isn't reached. Codes
  // also serve as React keys, so they should be unique within a wine.
  const named = foods.filter((code) => foodKey(code));
  // With no dish left the heading disappears too, so there is never an empty section to unfold. It
  // has to come after `useState`, as hooks can't follow a conditional return.
  if (named.length === 0) return null;
  return (
    <View>
      <CollapsibleSectionHeader
        title={translate('WC.VIRTUAL_WINE_DETAILS.LABEL_WINE_PAIRING')}
        isOpened={isOpened}
        onPress={() => setIsOpened(!isOpened)}
      />
      {isOpened && (
        <DSScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {named.map((code) => (
            <FoodPairingImageCard key={code} value={translate(foodKey(code) ?? '')} uri={foodAddress(code)} />
          ))}
        </DSScrollView>
      )}
    </View>
  );
}

/**
 * The card clips the picture and the shade to its rounded corners. The shade covers the whole card
 * but pushes the name to the lower edge; its dark end is what keeps white text readable on a
 * bright photo.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  title: { flex: 1 },
  cards: { gap: 12, paddingVertical: 8 },
  card: { width: 132, height: 96, borderRadius: 12, overflow: 'hidden' },
  shade: {
    ...StyleSheet.absoluteFill,
    ...gradientFill(['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)'], 180),
    justifyContent: 'flex-end',
    padding: 8,
  },
  name: { fontStyle: 'italic' },
});
