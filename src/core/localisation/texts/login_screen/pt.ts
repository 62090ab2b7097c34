/**
 * Gives the login screen its Portuguese wording. The Portuguese table imports it by the name
 * `loginScreen` and uses that name as the key, so a rename here has to be made there too.
 * `phoneHeader` asks for a mobile number.
 */
export const loginScreen = {
  header: 'Entre na sua conta',
  emailHeader: 'E-mail ou nome de usuário',
  login: 'Entrar',
  password: 'Senha',
  emailTitle: 'Entre com e-mail ou nome de usuário',
  emailPlaceholder: 'digite seu e-mail ou nome de usuário',
  unknownAccount: 'Não há nenhuma conta com esse nome. Confira e tente de novo.',
  unknownNumber: 'Não há nenhuma conta com esse número. Confira ou crie uma conta.',
  refused: 'Não foi possível entrar. Tente de novo.',
  offline: 'Você está sem conexão. Verifique e tente de novo.',
  validate: {
    email: 'Digite seu e-mail ou nome de usuário',
    password: 'Digite sua senha',
  },
  phoneHeader: 'Número de celular',
  forgot: 'Esqueceu a senha?',
  signupButton: 'Criar uma conta',
};
