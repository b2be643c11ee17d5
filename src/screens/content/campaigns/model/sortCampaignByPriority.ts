/** A stable sort, lowest number first. Entries without a number, and undefined ones, come last. */
export function sortCampaignByPriority<Field extends string, Entry extends Partial<Record<Field, string>> | undefined>(
  records: readonly Entry[],
  field: Field,
): Entry[] {
  const rankOf = (record: Entry) => {
    const rank = Number.parseInt(record?.[field] ?? '', 10);
    return Number.isNaN(rank) ? Number.MAX_SAFE_INTEGER : rank;
  };
  return [...records].sort((a, b) => rankOf(a) - rankOf(b));
}
