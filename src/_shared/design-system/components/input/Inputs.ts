/*
 * Gathers the four form fields in one object, for use as `Inputs.TextField` and so on.
 */
import { CodeInputField } from './CodeInputField';
import { Dropdown } from './Dropdown';
import { PasswordField } from './PasswordField';
import { TextField } from './TextField';

export const Inputs = { TextField, PasswordField, CodeInputField, Dropdown };
