/**
 * The outline of a barcode from its modules, "1" for dark and "0" for light: one rectangle for each run of dark ones.
 * Modules become narrower where the symbol would pass `maxWidth`.
 */
export function barsOf(modules: string, lineWidth: number, height: number, maxWidth = Number.POSITIVE_INFINITY) {
  const width = Math.min(modules.length * lineWidth, maxWidth);
  const moduleWidth = width / modules.length;
  const bars = [...modules.matchAll(/1+/g)].map(({ 0: run, index }) => {
    const barWidth = run.length * moduleWidth;
    return `M${index * moduleWidth},0h${barWidth}v${height}h-${barWidth}z`;
  });
  return { width, path: bars.join(' ') };
}
