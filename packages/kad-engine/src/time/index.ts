export * from './calendar';
export * from './dateTexts';
export * from './timers';
