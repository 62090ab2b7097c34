/**
 * Supplies the Portuguese loading, failure and password-toggle texts, with answerLost for when
 * nothing has been reloaded and answerLostReloaded for when the page already shows the server's
 * saved state again.
 */
export const feedback = {
  loading: 'Carregando',
  failedTitle: 'Não foi possível carregar',
  failedMessage: 'Verifique sua conexão e tente de novo.',
  tryAgain: 'Tentar de novo',
  unexplained: 'Desculpe, algo deu errado.',
  answerLost: 'O servidor não respondeu, então ainda não sabemos se isso foi salvo.',
  answerLostReloaded:
    'O servidor não respondeu, então recarregamos o que ele tem salvo. Se sua alteração não aparecer, ela ainda pode ser concluída.',
  longWait: 'Isso está demorando mais que o normal. Continua mesmo se você sair desta página.',
  otherTab: 'Outra aba está na mesma etapa. Termine lá primeiro.',
  showPassword: 'Mostrar senha',
  hidePassword: 'Ocultar senha',
};
