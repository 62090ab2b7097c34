import { getReleaseName } from './crash_reporting';

test.each([
  ['android', '101.16.0', 'app@101.16'],
  ['android', '101.16', 'app@101.16'],
  ['android', '101.16.0-rc1', 'app@101.16.0-rc1'],
  ['ios', '101.16.0', 'app@101.16.0'],
])('on %s version %s is reported as %s', (platform, version, release) => {
  expect(getReleaseName('app', version, platform)).toBe(release);
});
