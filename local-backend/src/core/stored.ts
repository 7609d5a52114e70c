/** A record of a contract as a service keeps it: the app must reckon without these fields, the service need not. */
export type Stored<Contract, Field extends keyof Contract> = Omit<Contract, Field> & {
  [Name in Field]-?: NonNullable<Contract[Name]>;
};

/** What a service keeps for each customer. One who has just registered has no entry yet. */
export type ByUid<Entry> = Partial<Record<string, Entry>>;

/** The customer's entry, to be read or changed in place; it is made when it is first asked for. */
export function entryOf<Entry>(table: ByUid<Entry>, uid: string, empty: () => NoInfer<Entry>): Entry {
  table[uid] ??= empty();
  return table[uid];
}
