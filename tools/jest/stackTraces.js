/**
 * The store library reads a stack trace whenever an action copies a computed value. Nobody sees those, and mapping them
 * to the source is the slowest part of many tests.
 */
const { prepareStackTrace } = Error;
Error.prepareStackTrace = (error, frames) =>
  frames[0]?.getFileName()?.includes('/easy-peasy/')
    ? [error, ...frames].join('\n    at ')
    : prepareStackTrace(error, frames);
