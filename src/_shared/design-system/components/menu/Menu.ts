/*
 * Groups the two menu components under one name for callers.
 */
import { DropdownMenu } from './DropdownMenu';
import { DropdownMenuExposed } from './DropdownMenuExposed';

export const Menu = { Dropdown: DropdownMenu, DropdownMenuExposed };
