/*
 * Checks the configuration as it stands at start and after moves to other hosts. The tests share
 * one `config` record, which `overrideEnvironment` changes in place and nothing here sets back, so
 * the starting values are taken before the first move.
 */
import config, { isProductionEnvironment, overrideEnvironment, VALID_HOSTS } from '.';

/**
 * The spreads copy the members; a reference to `config.app` would show whatever host a later test
 * had moved to.
 */
const atStart = {
  app: { ...config.app },
  devSettings: { ...config.devSettings },
  isProduction: isProductionEnvironment(),
};

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
});

it('starts phones in production', () => {
  expect(atStart.isProduction).toBe(true);
  expect(atStart.app).toMatchObject({
    environment: 'app.tavolen.example',
    base_api_url: 'https://api.app.tavolen.example',
    invite_url: 'https://tavolen.example/i',
  });
  expect(atStart.devSettings.defaultEnableCodepush).toBe(true);
});

// A host containing `qa` is joined to the service name by a dash, as in `api-qa3`, the other
// remote hosts by a dot.
it.each([
  ['qa3.staging.tavolen.example', 'https://api-qa3.staging.tavolen.example'],
  ['infra-upgrade.staging.tavolen.example', 'https://api.infra-upgrade.staging.tavolen.example'],
  ['localhost', 'http://localhost:4000'],
])('moves the whole app to %s', (host, base_api_url) => {
  const { app } = config;
  overrideEnvironment(host);
  expect(VALID_HOSTS.has(host)).toBe(true);
  expect(config.app).toBe(app);
  expect(app).toMatchObject({ environment: host, base_api_url, cookie_domain: '.localhost' });
  expect(config.devSettings.defaultEnableForceUpdate).toBe(false);
  expect(isProductionEnvironment()).toBe(false);
});

it('names the staging domain to the captcha service for local work', () => {
  overrideEnvironment('localhost');
  expect(config.recaptcha.domain).toBe('https://staging.tavolen.example');
  expect(config.app.presence_socket_url).toBe('http://localhost:4101/socket');
});
