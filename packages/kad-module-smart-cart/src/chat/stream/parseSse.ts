export interface NimbiSseEvent {
  event: string;
  /** The JSON value, or the text itself when it is none. */
  data: unknown;
}

/** Ends the last event of a finished answer that lacks its blank line. */
export const BLANK_LINE = '\n\n';

const EVENT_WITH_DATA = /(^|[\r\n ])event:\s*([\w-]+)\s+data:[ \t]*/g;
const ENDS_WITH_BLANK_LINE = /(?:\n\n|\r\n\r\n)[ \t]*$/;
const LINE_END = /\r?\n/;
const ESCAPES = new Map(Object.entries({ '\n': '\\n', '\r': '\\r', '\t': '\\t' }));

/**
 * The events that a piece of text completes, and the rest, which the caller hands back with the next piece. The
 * service bends the standard: it glues a name to its data, and leaves line breaks in JSON strings unescaped.
 */
export function parseSseChunk(chunk: string, buffer = ''): { events: NimbiSseEvent[]; trailingBuffer: string } {
  const text = (buffer + chunk).replace(
    EVENT_WITH_DATA,
    (_glued, before: string, name: string) => `${before === ' ' ? '\n' : before}event: ${name}\ndata: `,
  );
  const written = `\n${text}`
    .split('\nevent:')
    .slice(1)
    .map((rest) => `event:${rest}`);
  const last = written.at(-1);
  if (last === undefined) return parseUnnamed(text);

  const isComplete = ENDS_WITH_BLANK_LINE.test(last) && !repairJson(dataOf(last) ?? '').endsInString;
  const events = (isComplete ? written : written.slice(0, -1)).flatMap((event) => {
    const data = dataOf(event);
    const name = event.slice('event:'.length).split(LINE_END, 1)[0]?.trim();
    return data === undefined ? [] : { event: name || 'message', data: decode(data) };
  });
  return { events, trailingBuffer: isComplete ? '' : last };
}

const isDataLine = (line: string) => line.startsWith('data:');
const contentOf = (line: string) => (isDataLine(line) ? line.slice('data:'.length).trimStart() : line);

/** From the first data line on every line belongs to the data, blank ones too. */
function dataOf(event: string): string | undefined {
  const lines = event.trimEnd().split(LINE_END);
  const first = lines.findIndex(isDataLine);
  return first < 0 ? undefined : lines.slice(first).map(contentOf).join('\n');
}

function parseUnnamed(text: string) {
  const blocks = text.split(/\r?\n\r?\n/);
  const trailingBuffer = blocks.pop() ?? '';
  const events = blocks
    .flatMap((block) => block.split(/\n[ \t]+\r?\n/))
    .map((block) => block.split(LINE_END).filter(isDataLine))
    .filter((lines) => lines.length > 0)
    .map((lines) => ({ event: 'message', data: decode(lines.map(contentOf).join('\n')) }));
  return { events, trailingBuffer };
}

function decode(data: string): unknown {
  return (readJson(data) ?? readJson(repairJson(data).text) ?? { value: data }).value;
}

export function readJson(text: string): { value: unknown } | undefined {
  try {
    return { value: JSON.parse(text) };
  } catch {
    return undefined;
  }
}

/** Escapes the raw line breaks and tabs inside JSON strings. */
function repairJson(data: string) {
  let isInString = false;
  const text = data.replace(/\\.|["\n\r\t]/gs, (found) => {
    if (found === '"') isInString = !isInString;
    return (isInString && ESCAPES.get(found)) || found;
  });
  return { text, endsInString: isInString };
}
