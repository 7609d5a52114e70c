import * as rules from './fieldRules';

test.each([
  [rules.required(0), null],
  [rules.required(''), 'This field is required'],
  [rules.minLength(3)(''), null],
  [rules.minLength(3)('ab'), 'Need 3 characters or more'],
  [rules.maxValue(5)(6), 'Must be less than 6'],
  [rules.minValue(1)('0'), 'Must be at least 1'],
  [rules.minValue(1)(undefined), null],
  [rules.minSelections(1)([]), 'Must select 1 options or more'],
])('%#: %s', (error, expected) => {
  expect(error).toBe(expected);
});
