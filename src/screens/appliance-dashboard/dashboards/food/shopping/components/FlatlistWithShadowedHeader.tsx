/*
 * Places a header above a `FlatList`, not inside it, so that it stays put while the rows scroll.
 * The list's scroll events go to `useScrollPosition`, whose flag switches the header's shadow. The
 * caller's props are spread last and win over the defaults: passing an own `onScroll` replaces the
 * handler and with it the shadow.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { useScrollPosition } from './useScrollPosition';

interface FlatlistWithShadowedHeaderProps<Item> extends FlatListProps<Item> {
  header: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
}

const Separator = () => <View style={styles.separator} />;

/** A list with a sticky header, which has a shadow while the list is scrolled. */
export function FlatlistWithShadowedHeader<Item>(props: FlatlistWithShadowedHeaderProps<Item>) {
  const { header, headerStyle, ...list } = props;
  const { isScrolled, handleScroll } = useScrollPosition();
  return (
    <>
      <View style={[styles.header, headerStyle, isScrolled && shadows.medium]}>{header}</View>
      <FlatList
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        onScroll={handleScroll}
        ItemSeparatorComponent={Separator}
        {...list}
      />
    </>
  );
}

FlatlistWithShadowedHeader.displayName = 'FlatlistWithShadowedHeader';

/**
 * The `zIndex` lets the header's shadow fall on the list, which is drawn after it.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1 },
  separator: { height: 1, backgroundColor: colors.lightishGrey },
});
