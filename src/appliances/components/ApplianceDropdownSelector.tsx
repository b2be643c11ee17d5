/*
 * Shows the open appliance's name as a button, and behind it a sheet to change to another
 * appliance, a group of them or the pets. The button's component owns whether the sheet is open
 * and passes down `onChosen`, which closes it. The rows read the store themselves and hand the
 * choice to `useApplianceSelection`. A choice travels back through the store, from which the
 * button takes its new name.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { AVAILABLE_WIDGET_ID } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { getApplianceLabel, getApplianceName } from '../model/applianceNames';
import { getActiveApplianceCommands } from '../state/activeAppliance';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { selectorGroups, toSelectorItem, type SelectorItem } from './model/selectorItem';
import { SelectorRow } from './SelectorRow';
import { useApplianceSelection } from './useApplianceSelection';

const { selectors } = appliancesSlice;

/** Only mounted while the sheet is open, since it renders again on every status message of any appliance. */
function SelectorRows({ articlesFollow, onChosen }: { articlesFollow: boolean; onChosen: () => void }) {
  // Passed on to the items and the rows, since a demo appliance is presented by other rules than a
  // real one.
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const appliances = Object.values(useAppSelector(selectors.getAppliances));
  const commands = useAppSelector(selectors.getApplianceCommands);
  const active = useAppSelector(selectors.getActiveAppliance);
  // Reduced to a boolean inside the selector, so a change to the widgets only renders the rows
  // again when the answer itself changes. A pet widget that is hidden doesn't count.
  const hasPets = useAppSelector((state) =>
    widgetsSlice.selectors
      .getAllWidgets(state)
      .some(({ name, visible }) => visible && name === AVAILABLE_WIDGET_ID.PET),
  );
  const { openGroup, select } = useApplianceSelection();

  const groups = selectorGroups(appliances);
  // An appliance in a group is reached through the group's row, so it must be left out of the
  // single rows or it would be listed twice.
  const isGrouped = (macAddress: string) => groups.some(({ appliancesId }) => appliancesId.includes(macAddress));
  // Pets aren't an appliance, so their item is made by hand and has no status to show.
  const pets: SelectorItem = { id: 'PET', name: 'PET.name', label: '', brand: '', hasOnOffStatus: false };

  // Closes the sheet before it acts on the choice, for every kind of row alike. The key joins id
  // and label, as in `PET-` for the pets, whose label is empty. A row counts as not selected
  // unless told otherwise, which is how the pets' row stays.
  const row = (item: SelectorItem, onPress: () => void, isSelected = false) => (
    <SelectorRow
      key={`${item.id}-${item.label}`}
      {...{ item, isSelected, isDemoMode }}
      onPress={() => {
        onChosen();
        onPress();
      }}
    />
  );
  return (
    <View role="radiogroup">
      {appliances
        .filter(({ macAddress }) => !isGrouped(macAddress))
        .map((appliance) => {
          // The item's id and the address are both passed to `select`, because the id of an item
          // needn't be the address of the appliance.
          const item = toSelectorItem(appliance, { isDemoMode, commands });
          return row(
            item,
            () => select({ id: item.id, macAddress: appliance.macAddress, articlesFollow }),
            appliance === active,
          );
        })}
      {groups.map((group) => {
        const { applianceTypeName } = group;
        const label = getApplianceName(applianceTypeName);
        // A group stands for several appliances, so its type serves as the id and it has no single
        // status to show.
        const item = { id: applianceTypeName, label, brand: '', hasOnOffStatus: false };
        // Opens the group instead of selecting an appliance. The row is marked if the open
        // appliance is among its members; with none open the empty address matches no member.
        return row(item, () => openGroup(group), group.appliancesId.includes(active?.macAddress ?? ''));
      })}
      {hasPets && row(pets, () => select({ id: pets.id, articlesFollow }))}
    </View>
  );
}

/** Two appliances of a kind differ in the end of their names. */
const LIMITS = { maxScaleFactor: 1.4 };

/** The open appliance's name, which opens a sheet with the others: a way from one dashboard to the next. */
export function ApplianceDropdownSelector({ articlesFollow = false }: { articlesFollow?: boolean }) {
  // Also decides whether `SelectorRows` is there at all, so its subscriptions to the store don't
  // burden a closed selector.
  const [isOpen, setIsOpen] = useState(false);
  // Works out the finished text inside the selector, so that status messages which leave the name
  // as it is don't render the button again.
  const name = useAppSelector((state) => {
    const active = selectors.getActiveAppliance(state);
    // The pets' name needs both: no open appliance and an active widget. An open appliance wins,
    // and with neither of them `getApplianceLabel` is asked without an appliance.
    return !active && widgetsSlice.selectors.getActiveWidget(state)
      ? translate('PET.name')
      : getApplianceLabel(active, getActiveApplianceCommands(state));
  });
  return (
    <>
      <CustomPressable
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(true)}
        style={styles.opener}
        testID="change-appliance"
      >
        <Typography variant="title_xs" headingLevel={1} numberOfLines={1} fontLimits={LIMITS} style={styles.name}>
          {name}
        </Typography>
        <Icon.Monochrome name="icon.common.chevron-down" size="sm" />
      </CustomPressable>
      <BottomSheet.Standard
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        title={translate('MY_APPLIANCES.DASHBOARD.TITLE')}
      >
        <SelectorRows articlesFollow={articlesFollow} onChosen={() => setIsOpen(false)} />
      </BottomSheet.Standard>
    </>
  );
}

/**
 * The name may shrink and the opener is no wider than its parent, so a long name is cut short and
 * the arrow stays visible beside it.
 */
const styles = StyleSheet.create({
  opener: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, maxWidth: '100%' },
  name: { flexShrink: 1 },
});
