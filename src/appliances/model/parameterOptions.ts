/** One of the values that a person can choose for a parameter. */
export interface ParameterOption {
  /** A text key, or a text. */
  label: string;
  icon: string | null;
  description: string | null;
  /** As it's sent to the appliance. */
  value: string;
  isSelected: boolean;
  additionalInfo?: Record<string, unknown>;
}

export const buildParameterOption = ({
  label,
  icon,
  description,
  value,
  isSelected,
  additionalInfo,
}: ParameterOption): ParameterOption => ({ label, icon, description, value, isSelected, additionalInfo });

const doses = { OFF: '0', ECO: '70', STANDARD: '100', BOOST: '120' };

/** A level of dosing, such as "ECO". */
export const doseOption = (level: string, option: Pick<ParameterOption, 'value' | 'isSelected' | 'additionalInfo'>) =>
  buildParameterOption({
    label: `AUTODOSE.SETTING.TITLE_${level}`,
    icon: null,
    description: `AUTODOSE.SETTING.DESCRIPTION_${level}`,
    ...option,
  });

/** How much an appliance doses by itself, where nothing else is known of it. */
export const autodoseOptions = () =>
  Object.entries(doses).map(([level, value]) => doseOption(level, { value, isSelected: level === 'OFF' }));
