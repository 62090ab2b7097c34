import { parseAddress } from './places';

test.each([
  [{ premise: 'The Tower', street_number: '1', route: 'Main St' }, '', 'The Tower'],
  [{ street_number: '7', route: 'Main St' }, '12 Main St', '7 Main St'],
  [{ route: '5th Ave' }, '12 5th Avenue, New York, NY 10011', '12 5th Ave'],
  [{ route: '5th Ave' }, '5th Avenue, New York, NY 10011', '5th Ave'],
  [{ route: 'Route 66' }, 'Route 66, Tulsa', 'Route 66'],
  [{ locality: 'Austin' }, '12 Austin', ''],
])('%j, suggested as "%s", has the street line "%s"', (parts, description, line) => {
  const components = Object.entries(parts).map(([type, name]) => ({
    types: [type],
    short_name: `${name}`,
  }));
  expect(parseAddress(components, description).address).toBe(line);
});
