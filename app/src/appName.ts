export const appName = { name: 'KAD-ENGINE', displayName: 'KAD-ENGINE' };
