/** Ticked students, by user id. They stay ticked while another group or page is on show. */
export type Selection = ReadonlySet<string>;

export const toggle = (selection: Selection, userId: string): Selection => {
  const next = new Set(selection);
  if (!next.delete(userId)) next.add(userId);
  return next;
};

/** The box above the list: ticks whoever is listed, or unticks everybody when they all were. */
export const toggleAll = (selection: Selection, listed: readonly string[]): Selection =>
  listed.every((userId) => selection.has(userId)) ? new Set() : new Set([...selection, ...listed]);
