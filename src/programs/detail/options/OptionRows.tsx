/*
 * Lists a group of options in a titled section, with toggles for switch rows and navigation rows
 * with a value for the others. `OptionRows` passes its shared props to each row unchanged, and
 * `OptionRow` combines them with a level badge that it reads from the appliance. Presses go back
 * to the caller with the row, so nothing is changed here.
 */
import { BadgeEco } from '@/_shared/design-system/components/badges/BadgeEco';
import { BadgeState } from '@/_shared/design-system/components/badges/BadgeState';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { rowText } from '../../engine/model/draft/readDraft';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import { isOn } from '../../engine/model/values';
import type { Options } from '../hooks/useOptions';
import { getDiverterLevelLabel } from '../model/itemLabels';
import { tankBadge } from '../model/levelBadges';
import { isSwitchRow } from '../model/switchRows';

interface RowProps {
  options: Options;
  row: ParameterView;
  onPress: (row: ParameterView) => void;
  /** The value's text, if it isn't the row's own. */
  textOf?: (row: ParameterView) => string | undefined;
}

function OptionRow({ options, row, onPress, textOf = rowText }: RowProps) {
  // The badge is looked up by the row's key and is left out below if the appliance yields none.
  const level = useFromAppliance((appliance) => tankBadge(appliance, row.key));
  const disabledReason = options.disabledReason(row);
  const isSwitch = isSwitchRow(row);
  // `diverterLevel` has a label function of its own and bypasses `textOf`. The text of other rows
  // is taken from the row as `options.named` returns it, not from the raw row.
  const value = row.key === 'diverterLevel' ? getDiverterLevelLabel(row.value ?? '') : textOf(options.named(row));
  // A missing badge leaves a falsy entry here, which `filter(Boolean)` removes before the list is
  // handed on.
  const badges = [level && <BadgeState key="level" {...level} />, row.badge.length > 0 && <BadgeEco key="eco" />];
  return (
    <ItemSemantic
      title={translate(row.label)}
      description={isSwitch ? translate(row.description) : undefined}
      leadingIcon={{ iconMonochromeName: row.icon }}
      interactionType={isSwitch ? 'toggle' : 'navigation'}
      isSelected={isOn(row.value)}
      feedback={{ label: isSwitch ? undefined : value, badges: badges.filter(Boolean) }}
      isEnabledByChildren={!disabledReason}
      disabledReason={disabledReason}
      onPress={() => onPress(row)}
      testID={`option-${row.key}`}
    />
  );
}

/**
 * `row` is left out because `OptionRows` sets it for each entry. The remaining props are spread
 * onto the rows as they are.
 */
interface OptionRowsProps extends Omit<RowProps, 'row'> {
  title?: string;
  /**
   * If empty, the whole section is left out, its title included.
   */
  rows: readonly ParameterView[];
}

/** A group of options, each a switch or a row with its value. */
export const OptionRows = ({ title, rows, ...shared }: OptionRowsProps) =>
  rows.length > 0 && (
    <PageSection title={title}>
      <ListItem>
        {rows.map((row) => (
          <OptionRow key={row.key} row={row} {...shared} />
        ))}
      </ListItem>
    </PageSection>
  );
