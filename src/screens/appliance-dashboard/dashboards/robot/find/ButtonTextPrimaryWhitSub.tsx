import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonBaseProps } from '@/_shared/kuv-ui/components/text-buttons/ButtonBase';
import { ButtonTextPrimary } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextPrimary';

interface ButtonTextPrimaryWhitSubProps extends ButtonBaseProps {
  onPress: () => void;
  subTitle: string;
  children?: ReactNode;
}

/** A main button with a pressable text below. Both are disabled together. */
export const ButtonTextPrimaryWhitSub = ({ subTitle, ...button }: ButtonTextPrimaryWhitSubProps) => (
  <View style={styles.column}>
    <ButtonTextPrimary {...button} />
    <CustomPressable accessibilityRole="button" isDisabled={button.disabled} onPress={button.onPress}>
      <Typography variant="body_sm_regular" textAlign="center">
        {subTitle}
      </Typography>
    </CustomPressable>
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'stretch', gap: 4 } });
