/*
 * Draws a white box with an icon and a title in one green, followed by a navigation row for each
 * entry of the list. A tag, if given, is laid over the upper edge. The box holds no state: a press
 * goes straight to the callback of its entry.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Item } from '@/_shared/design-system/components/items/Item';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';

export interface ListBoxItemProps {
  /**
   * Serves as React key and as test ID, so it must be unique within a list.
   */
  id: string;
  label: string;
  icon: AnyIcon;
  onPress: () => void;
}

export interface ListBoxProps {
  title: string;
  icon: AnyIcon;
  /** A label on the upper edge. */
  tag?: string;
  list: readonly ListBoxItemProps[];
}

const GREEN = '#2E7D32';

/** A few links with a common green title. */
export function ListBox({ title, icon, tag, list }: ListBoxProps) {
  // The tag is turned into a boolean first, because React Native can't render a bare empty string
  // inside a View. The line comes before each row, so it also parts the first row from the header.
  return (
    <View style={styles.box}>
      {!!tag && (
        <View style={styles.tag}>
          <Typography variant="body_sm_bold" color={colors.solidWhite}>
            {tag}
          </Typography>
        </View>
      )}
      <View style={styles.header}>
        <IconMonochrome name={icon} color={GREEN} />
        <Typography variant="body_md_bold" headingLevel={2} color={GREEN} style={styles.title}>
          {title}
        </Typography>
      </View>
      {list.map((item) => (
        <Fragment key={item.id}>
          <View style={styles.line} />
          <Item.Semantic
            title={item.label}
            leadingIcon={{ iconMonochromeName: item.icon }}
            interactionType="navigation"
            onPress={item.onPress}
            testID={item.id}
          />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The tag starts 10 above the box and takes no space in the layout, so whatever is above needs
 * room for it.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 10, paddingBottom: 4, backgroundColor: colors.solidWhite },
  tag: { position: 'absolute', top: -10, end: 16, paddingHorizontal: 10, borderRadius: 10, backgroundColor: GREEN },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { textTransform: 'uppercase' },
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: 16, backgroundColor: colors.disabled },
});
