/*
 * Shows a caption above a value with its unit, and draws them again only if a prop changes.
 */
import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface StatusInfoProps {
  textInfo: string;
  valueInfo: string;
  valueType: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `accessible` makes a screen reader treat both texts as one element. `memo` compares props by
 * identity, so a `containerStyle` built inline would defeat it.
 */
export const StatusInfo = memo(function StatusInfo(props: StatusInfoProps) {
  return (
    <View accessible style={props.containerStyle}>
      <Typography variant="body_sm_regular" color={colors.dimGrey}>
        {props.textInfo}
      </Typography>
      <Typography variant="title_sm" color={colors.veniceBlu}>
        {`${props.valueInfo} ${props.valueType}`}
      </Typography>
    </View>
  );
});
