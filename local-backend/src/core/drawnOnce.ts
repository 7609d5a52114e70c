const drawings = new Map<string, unknown>();

/** What `draw` gave for this name before: every reset sows the seeds anew, and drawing takes longer than all else. */
export function drawnOnce<Drawing>(name: string, draw: () => Drawing): Drawing {
  if (!drawings.has(name)) drawings.set(name, draw());
  return drawings.get(name) as Drawing;
}
