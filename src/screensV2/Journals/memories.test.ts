import { fieldsOf, formOf, missingIn, readDay, shownPictures } from './memories';

const picture = (name: string) => ({ thumbnail_1: name });
const memory = {
  moment_slug: 'lake',
  moment_title: 'Lake',
  moment_description: 'Rings on the water',
  moment_date: '02 August 2026',
  moment_image: [picture('P1'), picture('P2')],
};
const names = (pictures: { thumbnail_1?: string }[]) => pictures.map(one => one.thumbnail_1).join(' ');

test('new pictures are shown first and stored last', () => {
  const form = { ...formOf(memory), added: [picture('A'), picture('B')] };
  expect(names(shownPictures(form))).toBe('B A P1 P2');
  expect(names(fieldsOf(form).moment_image)).toBe('P1 P2 A B');
});

test.each([
  ['02 August 2026', '2026-08-02'],
  ['31 December 2027', '2027-12-31'],
  ['soon', ''],
])('%s is read as "%s"', (text, day) => expect(readDay(text)).toBe(day));

test.each([
  [{}, undefined],
  [{ title: '', description: '' }, 'Please add memory title.'],
  [{ date: '', stored: [] }, 'Please choose date.'],
  [{ description: '', stored: [] }, 'Please add memory description.'],
  [{ stored: [] }, 'Please choose at least one image.'],
  [{ title: ' ', stored: [], added: [picture('A')] }, undefined],
])('with %j: %s', (change, problem) => expect(missingIn({ ...formOf(memory), ...change })).toBe(problem));
