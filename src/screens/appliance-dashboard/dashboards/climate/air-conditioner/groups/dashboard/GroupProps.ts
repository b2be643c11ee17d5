export interface GroupProps {
  groupId: string;
  /** The MAC address of the member whose values are shown as the group's. */
  lead: string;
}
