/*
 * Draws a pressable row that looks like the form's text fields, as it shares their styles and
 * height, but holds no input. The caller passes the value as finished text and does the opening in
 * `onPress`; the row keeps no state.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useTextSize } from '@/_shared/design-system/components/useTextSize';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { FIELD_HEIGHT, fieldStyles } from './fieldStyles';

interface FormRowProps {
  label: string;
  /**
   * Undefined and an empty string both count as no value: the label then has body size and stands
   * alone. With a value it shrinks and the value takes a second line.
   */
  value?: string;
  /** Replaces the arrow. */
  icon?: ReactNode;
  onPress: () => void;
  testID?: string;
}

/** A field that opens a picker. Its label moves up once it has a value. */
export const FormRow = ({ label, value, icon, onPress, testID }: FormRowProps) => (
  <CustomPressable
    onPress={onPress}
    style={[fieldStyles.field, { height: useTextSize(FIELD_HEIGHT) }]}
    pressableStyle={{ backgroundColor: colors.lightGrayAlpha2 }}
    testID={testID}
  >
    <View style={fieldStyles.texts}>
      <Typography variant={value ? 'body_xs_regular' : 'body_md_regular'} color={colors.doveGrey} numberOfLines={1}>
        {label}
      </Typography>
      {!!value && (
        <Typography variant="body_md_regular" numberOfLines={1}>
          {value}
        </Typography>
      )}
    </View>
    <View style={fieldStyles.end}>{icon ?? <IconMonochrome name="icon.common.chevron-down" />}</View>
  </CustomPressable>
);
