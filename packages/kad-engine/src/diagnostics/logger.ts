import { crashLog, formatLog } from 'kad-platform/crash-reporting';

type Attributes = Record<string, unknown>;

interface Log {
  (message: string, attributes?: Attributes): void;
  /** logger.info`${count} parts read`: keeps the values apart from the text. */
  (pieces: TemplateStringsArray, ...values: unknown[]): void;
}

const bind =
  (level: keyof typeof crashLog): Log =>
  (message: string | TemplateStringsArray, ...values: unknown[]) => {
    if (typeof message === 'string') crashLog[level](message, values[0] as Attributes | undefined);
    else crashLog[level](formatLog(message, ...values));
  };

/** Diagnostic records. Values go into the attributes, never into the message; of a token only its last five characters. */
export const logger = {
  trace: bind('trace'),
  debug: bind('debug'),
  info: bind('info'),
  warn: bind('warn'),
  error: bind('error'),
  fatal: bind('fatal'),
};
