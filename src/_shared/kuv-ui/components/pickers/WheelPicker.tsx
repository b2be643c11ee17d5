/*
 * Keeps one value per wheel as its state and derives the rest from it at each render: the lists,
 * the corrected columns, the value to report and the text of the field. Turning a wheel and typing
 * both end in `setChosen`, and an effect reports the value when it has changed. The text being
 * typed is kept apart, so that half-finished input stays in the field while the wheels keep their
 * last valid position.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import { hoursFirst } from './hoursFirst';
import { columnsOfText } from './model/columnsOfText';
import { firstColumns } from './model/firstColumns';
import type { WheelPickerProps } from './model/WheelPickerProps';
import { pickedBy } from './model/wheelPickerRules';
import { useTurnStart } from './useTurnStart';
import { Wheel } from './Wheel';

/**
 * Indexed by column, so the order must match that of the columns from `pickedBy`. The names also
 * serve as translation keys and React keys.
 */
const names = {
  date: ['DAY', 'MONTH', 'YEAR'],
  time: ['HOUR', 'MINUTES', 'HALF_OF_DAY'],
  duration: ['HOURS', 'MINUTES', 'SECONDS'],
  single: ['VALUE'],
} as const;

/** Picks a date, a time, a duration or a number: on wheels, or typed into the field under them. */
export function WheelPicker(props: WheelPickerProps) {
  const { type, setValue, textField, icon } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const { wheelPicker } = useDesignSystem().componentTkn;
  // Read once on mount: a later change of `initialData` doesn't move the wheels, whereas new
  // limits or options take effect through `pickedBy`.
  const [chosen, setChosen] = useState(() => firstColumns(props));
  const { data, columns, value, text } = pickedBy(props, chosen);
  /** The text that is being typed. The wheels follow as soon as it can be parsed. */
  const [typed, setTyped] = useState<string>();

  // The function tells what earlier columns would become with the present value of one wheel, by
  // the same rules as the display. `with` makes a copy, so the state is never changed in place.
  const startOf = useTurnStart(
    columns,
    (earlier, column: number) => pickedBy(props, earlier.with(column, columns[column]!)).columns,
  );

  // An effect event sees the latest `setValue` without depending on it, so a parent that passes a
  // new object at each render doesn't cause another report.
  const report = useEffectEvent(() => {
    if (value === undefined) return;
    if (type === 'date') setValue.setDate?.(String(value));
    if (type === 'time') setValue.setTime?.(String(value));
    if (type === 'duration') setValue.setDuration?.(String(value));
    if (type === 'single') setValue.setSingle?.(Number(value));
  });
  useEffect(() => report(), [type, value]);

  const read = (input: string) => {
    setTyped(input);
    textField?.onChange?.(input);
    // The present columns are passed along for what the text leaves open, such as the half of the
    // day: 07:20 typed in the afternoon becomes 19:20.
    const meant = columnsOfText(props, input, columns);
    if (meant) setChosen(meant);
  };

  const label = textField?.label ?? translate('DS.ACCESSIBILITY.VALUE');
  return (
    <View
      style={[
        styles.picker,
        {
          minWidth: wheelPicker.kuv_comp_wheelPicker_minWidth,
          borderRadius: wheelPicker.kuv_comp_wheelPicker_cornerRadius,
          backgroundColor: colors.kuv_sem_color_surface_containerLow,
        },
      ]}
    >
      <View
        role="group"
        accessibilityLabel={label}
        style={[
          styles.wheels,
          type !== 'date' && hoursFirst,
          { paddingHorizontal: wheelPicker.kuv_comp_wheelPicker_innerX },
        ]}
      >
        {data.map((items, column) => (
          <Wheel
            key={names[type][column]}
            accessibilityLabel={translate(`KUV_UI.PICKER.${names[type][column]}`)}
            unit={type === 'duration' ? translate(`KUV_UI.PICKER.SHORT.${names[type][column]}`) : undefined}
            data={items}
            value={columns[column]}
            onChange={(turned) => {
              // Drops the typed text, so that the field shows the value of the wheels again.
              setTyped(undefined);
              setChosen(startOf(column).with(column, turned));
            }}
            height={wheelPicker.kuv_comp_wheelPicker_height}
            rowHeight={ROW}
            textSizes={TEXTS}
            style={{ flexGrow: 1, flexBasis: wheelPicker.kuv_comp_wheelPicker_cell_fixedWidth }}
          />
        ))}
      </View>
      {textField && (
        <TextField
          label={label}
          value={typed ?? text}
          initialState={textField.initialState}
          keyboardType="numbers-and-punctuation"
          onChange={read}
          onBlurAction={() => setTyped(undefined)}
          trailing={
            icon && (
              <View style={styles.icon}>
                <IconMonochrome name={icon.name} color={icon.color} />
              </View>
            )
          }
        />
      )}
    </View>
  );
}

const ROW = 48;
const TEXTS = { chosen: 24, other: 18 };

const styles = StyleSheet.create({
  picker: { gap: 16 },
  icon: { paddingEnd: 12 },
  wheels: { flexDirection: 'row', justifyContent: 'center' },
});
