/*
 * Wraps the design system's `SliderTrack` for one value or a range, and adds the written
 * selection, icons and a footer. Props and own state are turned into `low` and `upper`, which feed
 * both the track and the texts. The track answers through `move` during a drag and `finish` at its
 * end. Together these two decide which callback of the parent hears of a value, so that a single
 * value isn't told twice.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SliderTrack } from '@/_shared/design-system/components/sliders/SliderTrack';
import { useIsRightToLeft } from '@/_shared/design-system/components/useIsRightToLeft';
import { nearestValue, sliderScale } from '@/_shared/design-system/model/sliderScale';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { TypedText } from '../visuals/TypedText';
import { selectionText, writtenValue } from './model/sliderTexts';
import { SliderFooter } from './SliderFooter';
import type { SliderProps } from './SliderProps';

/** The slider of the older screens, for one value or a range. */
export function Slider(props: SliderProps) {
  const { singleSlider = false, sliderLength, value, initialValues = {}, partialValue, changeOnFinish = false } = props;
  const { onSingleValueChanged, onSingleValueChangeFinish, onValueChanged, customTitles, noBorder = false } = props;
  // `min` falls back to 0, but `max` has no default, so the caller must give it.
  const scale = sliderScale({ min: Number(props.min ?? 0), max: Number(props.max), step: props.step });
  // Read on the first render only; later changes of `initialValues` have no effect. A range
  // without them spans the whole scale, while a single slider starts at its minimum.
  const [own, setOwn] = useState<readonly number[]>(() => [
    initialValues.min ?? scale.min,
    initialValues.max ?? (singleSlider ? (initialValues.min ?? scale.min) : scale.max),
  ]);
  // For a single slider `value` goes before the own state, so a parent that passes it must also
  // update it. A range always runs on its own state.
  const chosen = (singleSlider ? [value ?? own[0]!] : own).map((each) => nearestValue(scale, each));
  // Sorting is free to work in place, as `map` has made a new array. The comparison is needed
  // because the default one goes by text and would put 100 before 45. A single slider has no
  // second value, and `upper` then equals `low`.
  const [low, high] = chosen.sort((a, b) => a - b) as [number, number?];
  const upper = high ?? low;

  // The last value of the current drag. A ref will do, since it's needed in `finish` but never
  // drawn.
  const lastMove = useRef<number>(undefined);
  // Reports single values while dragging. A range stays quiet until `finish`.
  const move = (values: readonly number[]) => {
    setOwn(values);
    lastMove.current = values[0]!;
    if (singleSlider && !changeOnFinish) onSingleValueChanged?.(values[0]!);
  };
  // Ends a gesture. A range reports both values and is done. For a single slider, a drag from 1 to
  // 2 has already told 2, so only the finish callback follows; a tap from 1 to 2 left no last
  // move, differs from `low` and is told here first.
  const finish = (values: readonly number[]) => {
    setOwn(values);
    if (!singleSlider) return onValueChanged?.(values[0]!, values[1]!);
    // A tap or a key press changes the value without a move event.
    const isTold = values[0] === (lastMove.current ?? low);
    // Cleared so that the next tap is compared with `low` and not with an old drag.
    lastMove.current = undefined;
    if (changeOnFinish || !isTold) onSingleValueChanged?.(values[0]!);
    return onSingleValueChangeFinish?.(values[0]!);
  };

  // Of `customSelectedStyle` only the background colour is used.
  const { backgroundColor: fillColor = colors.veniceBlu } = StyleSheet.flatten(props.customSelectedStyle) ?? {};
  const isRightToLeft = useIsRightToLeft();
  // `renderSingleSelection` writes one value, which for a range is the upper one.
  const selection = props.renderSingleSelection
    ? writtenValue(upper, props)
    : selectionText(low, upper, { ...props, isRightToLeft });
  // `partialValue` is a percentage of `sliderLength`: 50 of 300 gives a track of 150, with the
  // grey bar behind it. When it's 0 or not set, the track takes the full length.
  const length = partialValue && sliderLength ? (sliderLength * partialValue) / 100 : sliderLength;
  const name = translate('DS.ACCESSIBILITY.VALUE');
  return (
    <View
      style={[
        leftToRight,
        sliderLength !== undefined && [styles.ofLength, { width: sliderLength }],
        props.containerStyle,
      ]}
    >
      {props.showSelection !== false && (
        <View style={props.renderSingleSelection && [styles.singleSelection, props.singleSelectionStyle]}>
          <TypedText type="TITLE" color={props.darkMode ? colors.solidWhite : undefined} style={styles.title}>
            {selection}
          </TypedText>
        </View>
      )}
      {props.svgIcons && <View style={styles.icons}>{props.svgIcons}</View>}
      <View testID="bar" accessibilityLabel="bar" style={styles.bar}>
        {!!partialValue && <View style={styles.partialBar} />}
        <View style={{ width: length }}>
          <SliderTrack
            scale={scale}
            values={singleSlider ? [low] : [low, upper]}
            onMove={move}
            onChange={finish}
            hasStepMarks={props.snapped}
            isNumbered={props.showSelectedValue}
            accessibilityLabels={singleSlider ? [name] : [translate('DS.GENERAL.MIN'), translate('DS.GENERAL.MAX')]}
            valueText={(each) => writtenValue(each, props)}
            fillColor={fillColor as string}
            renderMarker={() => (
              <View style={styles.thumbPlace}>
                <View style={[styles.thumb, noBorder && styles.noBorder, shadows.medium, props.customMarkerStyle]} />
              </View>
            )}
          />
        </View>
      </View>
      {(props.renderStepScale !== false || !!customTitles?.length) && <SliderFooter {...props} scale={scale} />}
    </View>
  );
}

// Always left to right, since touch positions are measured from the left.
const leftToRight = { direction: 'ltr' } as const;

/**
 * `thumbPlace` gives each thumb a field of 40 around the visible 24. `noBorder` paints the border
 * white instead of removing it, so the coloured part inside keeps its size. `ofLength` caps a
 * fixed `sliderLength` at the width available.
 */
const styles = StyleSheet.create({
  ofLength: { maxWidth: '100%', alignSelf: 'center' },
  title: { paddingVertical: 8, textAlign: 'center', color: colors.mineShaft },
  singleSelection: {
    alignSelf: 'center',
    minWidth: 96,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.solidWhite,
  },
  icons: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginBottom: 8 },
  bar: { justifyContent: 'center' },
  partialBar: {
    position: 'absolute',
    right: 16,
    left: 16,
    height: 8,
    borderRadius: 8,
    backgroundColor: colors.alto,
  },
  thumbPlace: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  thumb: {
    width: 24,
    height: 24,
    borderWidth: 3,
    borderColor: colors.veniceBlu,
    borderRadius: 24,
    backgroundColor: colors.solidWhite,
  },
  noBorder: { borderColor: colors.solidWhite },
});
