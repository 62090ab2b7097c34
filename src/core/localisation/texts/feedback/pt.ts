export const feedback = {
  loading: 'Carregando',
  failedTitle: 'Não foi possível carregar',
  failedMessage: 'Verifique sua conexão e tente de novo.',
  tryAgain: 'Tentar de novo',
  showPassword: 'Mostrar senha',
  hidePassword: 'Ocultar senha',
};
