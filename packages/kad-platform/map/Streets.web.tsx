import type { projectionOf, Size } from './projection';

/** A made-up town, the same at every visit: no map service can be reached without an account. */
export function Streets({ projection, size }: { projection: ReturnType<typeof projectionOf>; size: Size }) {
  const northWest = projection.toCoordinate({ x: 0, y: 0 });
  const southEast = projection.toCoordinate({ x: size.width, y: size.height });
  const block = blockLength((southEast.longitude - northWest.longitude) / size.width);
  const columns = range(northWest.longitude / block, southEast.longitude / block);
  const rows = range(southEast.latitude / block, northWest.latitude / block);

  const line = (points: [latitude: number, longitude: number][]) =>
    points
      .map(([latitude, longitude], index) => {
        const { x, y } = projection.toPoint({ latitude: latitude * block, longitude: longitude * block });
        return `${index ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`;
      })
      .join('');
  const corner = (row: number, column: number): [number, number] => [
    row + (chance(row, column) - 0.5) * 0.4,
    column + (chance(column, row) - 0.5) * 0.4,
  ];

  return (
    <g fill="none" stroke="#ffffff">
      {rows.flatMap((row) =>
        columns
          .filter((column) => chance(row + 0.5, column) > 0.9)
          .map((column) => (
            <path
              key={`${row}/${column}`}
              d={`${line([corner(row, column), corner(row, column + 1), corner(row + 1, column + 1), corner(row + 1, column)])}Z`}
              fill={chance(column + 0.5, row) > 0.8 ? '#c9c9c9' : '#e5e5e5'}
            />
          )),
      )}
      {rows.map((row) => (
        <path key={`row ${row}`} d={line(columns.map((column) => corner(row, column)))} strokeWidth={width(row)} />
      ))}
      {columns.map((column) => (
        <path key={`column ${column}`} d={line(rows.map((row) => corner(row, column)))} strokeWidth={width(column)} />
      ))}
    </g>
  );
}

/** In degrees: doubles as the map shows more, so that streets stay about a finger apart. */
const blockLength = (degreesPerPixel: number) => 2 ** Math.ceil(Math.log2(degreesPerPixel * 45));

const range = (from: number, to: number) =>
  Array.from({ length: Math.ceil(to) - Math.floor(from) + 3 }, (_, index) => Math.floor(from) - 1 + index);

const width = (index: number) => (index % 4 === 0 ? 7 : 3);

/** Looks random, from 0 to 1, and is the same for the same place. */
function chance(a: number, b: number) {
  const value = Math.sin(a * 127.1 + b * 311.7) * 43_758.5453;
  return value - Math.floor(value);
}
