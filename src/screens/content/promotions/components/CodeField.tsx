/*
 * Draws the input for a promotion's code, with a button that leads to the scanner and the codes
 * already earned below.
 */
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { QrCodeSvg } from '@/generated/icons/signs';
import { EarnedCodes } from './EarnedCodes';
import type { useCodeEntry } from './useCodeEntry';

/**
 * `onSubmit` is taken out because the text field knows it as `onSubmitEditing`. The error message
 * goes to the field and also to `EarnedCodes`, which reads its codes again when it changes.
 */
export const CodeField = ({ onSubmit, ...field }: ReturnType<typeof useCodeEntry>['field']) => (
  <>
    <TextField
      {...field}
      label={translate('PROMO.CODE.LABEL')}
      autoCapitalize="characters"
      autoCorrect={false}
      maxLength={64}
      returnKeyType="send"
      onSubmitEditing={onSubmit}
      testID="promo-code"
      trailing={
        <IconButton
          iconMonochromeName={QrCodeSvg}
          accessibilityLabel={translate('PROMO.SCAN.TITLE')}
          onPress={() => NavigationService.navigate('ScanCodePromo')}
        />
      }
    />
    <EarnedCodes problem={field.errorMessage} />
  </>
);
