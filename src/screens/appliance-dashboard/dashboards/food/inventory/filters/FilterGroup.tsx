/*
 * Shows one group of inventory filters under a header that folds it away. `currentFilterId`
 * decides the title, the options, the hint for an empty group, the edit link and whether options
 * are radio buttons or chips. The filters themselves belong to the parent and pass through to the
 * options, which report changes with `setAllFilters`; just the folded state is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { List } from '@/_shared/design-system/components/items/List';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getFilterName, keyOfOption, SmartInventoryWidgetFilters, type FilterId } from '../../model/filters';
import { CardOptions } from './CardOptions';
import { CardWithBackgroundImage } from './CardWithBackgroundImage';
import type { OptionProps } from './OptionProps';
import { RadioOptions } from './RadioOptions';

const { ORDERS, POSITIONS, CATEGORIES, TAGS } = SmartInventoryWidgetFilters;

/**
 * Translation keys for the groups that explain themselves when empty. A group without an entry is
 * drawn with no options and no hint.
 */
const whenEmpty: Partial<Record<FilterId, string>> = {
  [CATEGORIES]: 'REF.SMART_INVENTORY.NO_CATEGORIES',
  [TAGS]: 'REF.SMART_INVENTORY.ADD_TAG',
};

/**
 * `item` and `index` are left out because `Options` sets them for each option.
 */
type GroupProps = Omit<OptionProps, 'item' | 'index'>;

function Options(group: GroupProps) {
  const options = group.allFilters[group.currentFilterId];
  // False when there are options and undefined when the group has no hint; in both cases the
  // options are drawn.
  const hint = options.length === 0 && whenEmpty[group.currentFilterId];
  if (hint) {
    return (
      <CardWithBackgroundImage
        description={translate(hint)}
        iconName="funnel"
        disableShadow
        wrapperStyle={styles.hint}
        cardContainerStyle={styles.hintCard}
        customDescriptionStytle={styles.hintText}
      />
    );
  }
  const isOrder = group.currentFilterId === ORDERS;
  // The order is drawn with radio buttons, the other groups with chips that allow several choices.
  const Option = isOrder ? RadioOptions : CardOptions;
  // `index` must be the position in the whole group, since `CardOptions` flips the option at that
  // position. Filtering or sorting before this step would change the wrong one.
  const drawn = options.map((item, index) => <Option key={keyOfOption(item)} {...group} item={item} index={index} />);
  return isOrder ? <List.Item>{drawn}</List.Item> : <View style={styles.chips}>{drawn}</View>;
}

/** A collapsible filter group with its options. */
export function FilterGroup({ macAddress, ...group }: GroupProps & { macAddress: string }) {
  // Groups start open. Folding unmounts the options, but no choice is lost, because the choices
  // are in `allFilters`.
  const [visible, setVisible] = useState(true);
  const title = translate(getFilterName(group.currentFilterId));
  // Places are the one group with an edit link, and it goes away while the group is folded.
  const canEdit = visible && group.currentFilterId === POSITIONS;
  return (
    <View role="group" accessibilityLabel={title} style={styles.group}>
      <View style={[styles.header, visible && styles.open]}>
        <Typography variant="title_xs" headingLevel={2} style={styles.title}>
          {title}
        </Typography>
        {canEdit && (
          <LinkButton
            label={translate('GLOBALS.GENERAL.EDIT')}
            onPress={() => NavigationService.navigate(Screen.SmartInventoryEditPosition, { macAddress })}
          />
        )}
        <IconButton
          iconMonochromeName={visible ? 'icon.common.chevron-up' : 'icon.common.chevron-down'}
          accessibilityLabel={translate(visible ? 'DS.GENERAL.SHOW_LESS' : 'DS.GENERAL.SHOW_MORE')}
          onPress={() => setVisible(!visible)}
        />
      </View>
      {visible && <Options {...group} />}
    </View>
  );
}

/**
 * The margin of -6 on `chips` cancels the 6 at the sides of each chip, so the outer chips line up
 * with the title while neighbours stay 12 apart. `hint` sets the card's side padding of 16 to 0
 * for the same alignment.
 */
const styles = StyleSheet.create({
  group: { minHeight: 72, justifyContent: 'center' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  open: { marginTop: 9 },
  title: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6 },
  hint: { marginTop: 10, marginBottom: 16, paddingHorizontal: 0 },
  hintCard: { minHeight: 0, backgroundColor: colors.bluLight },
  hintText: { fontFamily: families.bold },
});
