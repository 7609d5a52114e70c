import { type RenderResult, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { AlertBaseIcon, ChevronRight, Close, EyeIcon, NimbiChatIcon, OneDayTruck, RightArrow, Tick } from '.';

function rootOf(drawing: RenderResult) {
  const root = drawing.toJSON();
  if (root === null || Array.isArray(root)) throw new Error('An icon draws one root');
  return root.props;
}

test.each<[string, ReactElement, string, string]>([
  ['a size not given', <EyeIcon />, '17 × 13', '17 × 13'],
  ['a height that follows in whole points', <EyeIcon size={24} />, '24 × 18', '17 × 13'],
  ['a size of null', <OneDayTruck size={null} />, '14 × 11', '14 × 11'],
  ['a size of zero', <OneDayTruck size={0} />, '0 × 0', '14 × 11'],
  ['one side of two', <Tick svgProps={{ width: 30 }} />, '30 × 30', '24 × 24'],
  ['crossed sides', <Close width={30} />, '25 × 30', '17 × 16'],
  ['crossed sides that crop', <RightArrow height={34} width={0} />, '34 × 16', '34 × 16'],
  ['crossed sides that zoom', <AlertBaseIcon width={42} height={48} />, '24 × 21', '48 × 42'],
])('%s', (_, icon, size, viewBox) => {
  const { bbWidth, bbHeight, vbWidth, vbHeight } = rootOf(render(icon));
  expect([`${bbWidth} × ${bbHeight}`, `${vbWidth} × ${vbHeight}`]).toEqual([size, viewBox]);
});

test('a drawing without a size is as large as its view box, even when its keys are there', () => {
  const { style } = rootOf(render(<ChevronRight width={undefined} height={undefined} />));
  expect(StyleSheet.flatten(style)).toMatchObject({ width: 10, height: 16 });
});

test('two copies in a browser have gradients of their own; on phones equal props give equal drawings', () => {
  const ids = () =>
    JSON.stringify(
      render(
        <>
          <NimbiChatIcon />
          <NimbiChatIcon />
        </>,
      ).toJSON(),
    ).match(/swirl[\w-]*/g);
  expect(new Set(ids()).size).toBe(1);
  jest.replaceProperty(Platform, 'OS', 'web');
  expect(new Set(ids()).size).toBe(2);
});
