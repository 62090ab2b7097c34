/**
 * Supplies the Spanish wording for onboarding, sign-up, code verification, password recovery, the
 * push-notification prompt and system settings. It is plain data: exported constant objects
 * holding string literals, so a caller follows a path such as introScreen.lol.howTo.button and
 * gets text back. The key tree matches the Korean, Portuguese and Vietnamese account texts, so a
 * key added, renamed or removed here has to change there as well. Tokens in braces, such as
 * {target}, are ordinary characters in these strings and need replacing before display.
 */
export const introScreen = {
  welcomeText: '¡Juega con tus amigos y disfruta de varios deportes en Tavolen!',
  fantasyTitle: 'Juega fantasy',
  liveTitle: 'En vivo y con estadísticas',
  liveText: 'Vive la emoción de cada partido en directo como nunca antes.',
  chatTitle: 'Chatea con tus amigos',
  picksTitle: 'Gana hasta 100x $$',
  picksText: '¡Juega a VUZER y comparte concursos y análisis con tus amigos!',
  feedTitle: 'Noticias en tiempo real',
  feedText: '¡Recibe las últimas noticias y alertas de tus deportes favoritos!',
  sessionEnded: 'Tu sesión ha terminado. Vuelve a iniciar sesión.',
  slideOne: {
    header: 'Te damos la bienvenida a Tavolen',
  },
  slideTwo: {
    body: 'Arma tu equipo, elige tu alineación y enfréntate a tus amigos cada semana.',
  },
  slideFour: {
    body: 'Negocia intercambios, comparte las mejores jugadas y presume cada victoria.',
  },
  loginButton: 'Iniciar sesión',
  signupButton: 'Empezar',
  lol: {
    createLeague: 'Crear una liga',
    findLeague: 'Buscar una liga',
    howTo: {
      button: 'Cómo se juega',
    },
    video: 'Ver el video',
  },
};

/**
 * The limits in validate.badLength are written into the sentence and are inclusive: 3 and 20
 * characters fit, 2 and 21 do not. A different limit means rewording this string in each language.
 * Keep the two failures apart: cantVerify says the check for a human failed, while invalid says
 * the account could not be created.
 */
export const createAccount = {
  phoneTitle: 'Regístrate con tu móvil',
  emailTitle: 'Regístrate con tu correo',
  orEmail: 'O regístrate con tu correo',
  orPhone: 'O regístrate con tu móvil',
  enterPhone: 'número de móvil',
  enterEmail: 'tu correo',
  codeAgain: 'Escribir el código otra vez',
  alreadyMade: 'Parece que tu cuenta ya se creó. Inicia sesión.',
  passwordTitle: 'Crea una contraseña',
  avatarTitle: 'Elige tu avatar',
  orAvatar: 'O elige un avatar',
  codeText: 'Te enviaremos un código para comprobar que eres tú.',
  email: 'Correo',
  header: 'Elige un nombre de usuario',
  description: 'Así te encontrarán tus amigos. Podrás cambiarlo después.',
  username: 'Nombre de usuario',
  alreadyTaken: 'Ese nombre de usuario ya está en uso.',
  cantVerify: 'No pudimos comprobar que eres una persona. Inténtalo de nuevo.',
  invalid: 'No pudimos crear tu cuenta. Inténtalo de nuevo.',
  validate: {
    alphanumeric: 'Usa solo letras y números',
    badLength: 'Usa entre 3 y 20 caracteres',
    badUsername: 'Escribe un nombre de usuario',
  },
};

/**
 * badMobile and badEmail are not parallel. The first says a code could not be sent to the number,
 * the second says the address itself looks malformed.
 */
export const validate = {
  mobileHeader: 'Escribe tu número de teléfono',
  numbers: 'Usa solo números',
  badMobile: 'No pudimos enviar un código a ese número',
  emailHeader: 'Escribe tu correo',
  badEmail: 'Ese correo no parece válido',
  userExists: 'Ya existe una cuenta con ese correo',
};

/**
 * {target} stands for the destination of the code and {timeout} for a bare number of seconds,
 * since the unit is already in the text: 30 gives "Podrás pedir otro código en 30 s".
 */
export const verifyCodeScreen = {
  title: 'Comprueba que eres tú',
  verify: 'COMPROBAR',
  resend: 'Reenviar el código',
  description: 'Escribe el código que enviamos a {target}',
  field: 'Código de verificación',
  invalid: 'El código no es correcto. Inténtalo de nuevo.',
  missing: '¿No recibiste el código?',
  resending: 'Enviando',
  resendWait: 'Podrás pedir otro código en {timeout} s',
};

/**
 * Here validate is a single string, whereas createAccount and newPasswordScreen hold an object
 * under the same key, so the three cannot be read the same way.
 */
export const forgotScreen = {
  header: 'Restablece tu contraseña',
  description: 'Te enviaremos un código para que elijas una nueva.',
  field: 'Correo o teléfono',
  placeholder: 'tu correo o número de móvil',
  button: 'Enviar código',
  validate: 'Escribe tu correo o tu teléfono',
};

/**
 * minUniqueCharacters introduces the three bulleted entries letter, number and special, and two of
 * those kinds are enough. As worded, "abcdefg1" meets both minLength (8 characters) and this rule
 * (letter and number), while "abcdefgh" has the length but only one kind. The "all of the
 * following" in text therefore covers the main rules, not each bullet.
 */
export const newPasswordScreen = {
  text: 'Crea una contraseña segura que cumpla todo lo siguiente.',
  placeholder: 'tu contraseña',
  rules: {
    noEmail: 'no contiene tu correo',
    minLength: 'tiene al menos 8 caracteres',
    minUniqueCharacters: 'tiene 2 de los siguientes:',
    letter: '• 1 letra (distingue mayúsculas)',
    number: '• 1 número',
    special: '• 1 carácter especial (! @ # $ % ^ & *)',
    met: 'Cumplido',
    notMet: 'Sin cumplir',
  },
  title: 'Crea una contraseña nueva',
  done: '¡Tu contraseña está lista!',
  backToLogin: 'VOLVER A INICIAR SESIÓN',
  header: 'Nueva contraseña',
  validate: {
    password: 'Escribe una contraseña',
    cantVerify: 'El código no es correcto. Inténtalo de nuevo.',
    errorMessage: 'No pudimos cambiar tu contraseña. Inténtalo de nuevo.',
  },
};

export const pushNotification = {
  enableTitle: 'No te pierdas nada',
  enableDescription:
    'Entérate al instante de ofertas de intercambio, lesiones y tu turno en el draft.',
  enableAction: 'Activar notificaciones',
};

/**
 * languageText describes both positions of the switch: on follows the device region, off means
 * English. The two confirmations differ in tense, picturesDone reporting a finished deletion and
 * dataDone a renewal still to come, so they are not interchangeable.
 */
export const systemSettings = {
  title: 'Ajustes del sistema',
  language: 'USAR EL IDIOMA DEL SISTEMA',
  languageText:
    'Si está activado, la app elige el idioma según la región de tu dispositivo. Si no, usa el inglés.',
  fontSize: 'USAR EL TAMAÑO DE LETRA DEL SISTEMA',
  fontSizeText: 'Decide si el texto de la app sigue el tamaño elegido en tu dispositivo.',
  fontSizeSaved: 'Letra actualizada. Reinicia la app para verla mejor.',
  draftStats: 'MOSTRAR ESTADÍSTICAS DE DAILY DRAFT',
  draftStatsText: 'Si está activado, verás más estadísticas de Daily Draft en tus ligas.',
  pictures: 'BORRAR LAS IMÁGENES GUARDADAS',
  picturesText:
    'Borra del dispositivo las imágenes antiguas de las mascotas. Se descargarán las más recientes.',
  picturesDone: 'Se borraron las imágenes guardadas.',
  data: 'RENOVAR LOS DATOS GUARDADOS',
  dataText: 'Descarta los datos guardados de la app para que lleguen los actualizados.',
  dataDone: 'Los datos guardados se renovarán.',
};
