export { LoginScreenStack } from './login_screen_stack';
