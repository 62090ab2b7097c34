/**
 * Supplies the Spanish loading, failure and password-toggle texts, with 'aún podría aplicarse'
 * keeping answerLostReloaded open, because a change missing after the reload may still arrive and
 * should not be called lost.
 */
export const feedback = {
  loading: 'Cargando',
  failedTitle: 'No se pudo cargar',
  failedMessage: 'Revisa tu conexión e inténtalo de nuevo.',
  tryAgain: 'Reintentar',
  unexplained: 'Lo sentimos, algo salió mal.',
  answerLost: 'El servidor no respondió, así que aún no sabemos si se guardó.',
  answerLostReloaded:
    'El servidor no respondió, así que volvimos a cargar lo que tiene guardado. Si falta tu cambio, aún podría aplicarse.',
  longWait: 'Esto tarda más de lo normal. Sigue en marcha aunque salgas de esta página.',
  otherTab: 'Otra pestaña está en el mismo paso. Termina allí primero.',
  showPassword: 'Mostrar contraseña',
  hidePassword: 'Ocultar contraseña',
};
