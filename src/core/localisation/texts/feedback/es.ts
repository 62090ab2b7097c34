export const feedback = {
  loading: 'Cargando',
  failedTitle: 'No se pudo cargar',
  failedMessage: 'Revisa tu conexión e inténtalo de nuevo.',
  tryAgain: 'Reintentar',
  showPassword: 'Mostrar contraseña',
  hidePassword: 'Ocultar contraseña',
};
