export const introScreen = {
  sessionEnded: 'Sua sessão terminou. Entre novamente.',
  slideOne: {
    header: 'Boas-vindas ao Tavolen',
  },
  slideTwo: {
    body: 'Monte seu time, defina a escalação e enfrente seus amigos toda semana.',
  },
  slideFour: {
    body: 'Negocie trocas, compartilhe as melhores jogadas e tire onda a cada vitória.',
  },
  loginButton: 'Entrar',
  signupButton: 'Começar',
  lol: {
    createLeague: 'Criar uma liga',
    findLeague: 'Encontrar uma liga',
    howTo: {
      button: 'Como jogar',
    },
    video: 'Assistir ao vídeo',
  },
};

export const createAccount = {
  header: 'Escolha um nome de usuário',
  description: 'É assim que seus amigos vão encontrar você. Dá para mudar depois.',
  username: 'Nome de usuário',
  alreadyTaken: 'Esse nome de usuário já está em uso.',
  cantVerify: 'Não foi possível confirmar que você não é um robô. Tente de novo.',
  invalid: 'Não foi possível criar sua conta. Tente de novo.',
  validate: {
    alphanumeric: 'Use apenas letras e números',
    badLength: 'Use de 3 a 20 caracteres',
    badUsername: 'Digite um nome de usuário',
  },
};

export const validate = {
  mobileHeader: 'Digite o número do seu celular',
  numbers: 'Use apenas números',
  badMobile: 'Não foi possível enviar um código para esse número',
  emailHeader: 'Digite seu e-mail',
  badEmail: 'Esse e-mail não parece válido',
  userExists: 'Já existe uma conta com esse e-mail',
};

export const verifyCodeScreen = {
  description: 'Digite o código que enviamos para {target}',
  field: 'Código de verificação',
  invalid: 'O código está incorreto. Tente de novo.',
  missing: 'Não recebeu o código?',
  resending: 'Enviando',
  resendWait: 'Você poderá pedir outro código em {timeout} s',
};

export const forgotScreen = {
  header: 'Redefina sua senha',
  description: 'Vamos enviar um código para você escolher uma nova.',
  field: 'E-mail ou celular',
  button: 'Enviar código',
  validate: 'Digite seu e-mail ou celular',
};

export const newPasswordScreen = {
  header: 'Nova senha',
  validate: {
    password: 'Digite uma senha',
    cantVerify: 'O código está incorreto. Tente de novo.',
    errorMessage: 'Não foi possível alterar sua senha. Tente de novo.',
  },
};

export const pushNotification = {
  enableTitle: 'Não perca nada',
  enableDescription: 'Saiba na hora das propostas de troca, das lesões e da sua vez no draft.',
  enableAction: 'Ativar notificações',
};
