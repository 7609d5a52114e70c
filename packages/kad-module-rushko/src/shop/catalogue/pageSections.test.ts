import { type FilledSection, flattenProductCarouselSections } from './pageSections';

const section = (componentTypeId: FilledSection['componentTypeId'], ...ids: string[]): FilledSection => ({
  id: componentTypeId,
  componentTypeId,
  showDisplayName: true,
  components: ids.map((id) => ({ id })),
});

test('each rail gets a section, and only the first keeps the heading', () => {
  const sections = flattenProductCarouselSections([
    section('square', 'a', 'b'),
    section('product-carousel'),
    section('product-carousel', 'c', 'd'),
  ]);
  expect(sections.map(({ components, showDisplayName }) => [components.map(({ id }) => id), showDisplayName])).toEqual([
    [['a', 'b'], true],
    [['c'], true],
    [['d'], false],
  ]);
});
