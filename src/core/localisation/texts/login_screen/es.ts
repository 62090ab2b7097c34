/**
 * Gives the login screen its Spanish wording under the same keys as the English object, `validate`
 * included. The texts address the user as "tú" throughout, and the email placeholder starts in
 * lower case while the `validate` prompts start with a capital.
 */
export const loginScreen = {
  header: 'Inicia sesión en tu cuenta',
  emailHeader: 'Correo o nombre de usuario',
  login: 'Iniciar sesión',
  password: 'Contraseña',
  emailTitle: 'Entra con tu correo o nombre de usuario',
  emailPlaceholder: 'escribe tu correo o nombre de usuario',
  unknownAccount: 'No hay ninguna cuenta con ese nombre. Revísalo e inténtalo de nuevo.',
  unknownNumber: 'No hay ninguna cuenta con ese número. Revísalo o crea una cuenta.',
  refused: 'No pudimos iniciar tu sesión. Inténtalo de nuevo.',
  offline: 'No tienes conexión. Compruébala e inténtalo de nuevo.',
  validate: {
    email: 'Escribe tu correo o nombre de usuario',
    password: 'Escribe tu contraseña',
  },
  phoneHeader: 'Número de teléfono',
  forgot: '¿Olvidaste tu contraseña?',
  signupButton: 'Crear una cuenta',
};
