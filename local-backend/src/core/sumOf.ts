export const sumOf = <Entry>(entries: Entry[], amountOf: (entry: Entry) => number) =>
  entries.reduce((total, entry) => total + amountOf(entry), 0);
