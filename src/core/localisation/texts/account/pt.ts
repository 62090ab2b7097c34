/**
 * Provides the Brazilian-style Portuguese strings for getting into an account and adjusting the
 * app: introduction, registration, code check, password reset, notification prompt and system
 * settings. Each export groups the text of one such step, and nested objects split it further, as
 * with createAccount.validate. The values are constants that take no arguments, so wording with a
 * variable part carries a brace token for the caller to replace. The same keys appear in the
 * Spanish, Korean and Vietnamese account texts, which lets one lookup path serve these languages.
 */
export const introScreen = {
  welcomeText: 'Jogue com seus amigos e curta vários esportes no Tavolen!',
  fantasyTitle: 'Jogue fantasy',
  liveTitle: 'Ao vivo com estatísticas',
  liveText: 'Viva a emoção de cada jogo ao vivo como nunca antes.',
  chatTitle: 'Converse com os amigos',
  picksTitle: 'Ganhe até 100x $$',
  picksText: 'Jogue VUZER e compartilhe disputas e análises com os amigos!',
  feedTitle: 'Feed em tempo real',
  feedText: 'Receba as últimas notícias e alertas dos seus esportes favoritos!',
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

/**
 * orEmail and orPhone are the alternatives to phoneTitle and emailTitle respectively: a view
 * titled for the phone offers the email, and the reverse. Swapping the pairs would offer the
 * method already in use. validate.badUsername asks for a name to be typed, whereas badLength
 * covers one outside 3 to 20 characters, both ends included.
 */
export const createAccount = {
  phoneTitle: 'Cadastre-se com seu celular',
  emailTitle: 'Cadastre-se com seu e-mail',
  orEmail: 'Ou cadastre-se com seu e-mail',
  orPhone: 'Ou cadastre-se com seu celular',
  enterPhone: 'número do celular',
  enterEmail: 'seu e-mail',
  codeAgain: 'Digitar o código de novo',
  alreadyMade: 'Parece que sua conta já foi criada. Faça login.',
  passwordTitle: 'Crie uma senha',
  avatarTitle: 'Escolha seu avatar',
  orAvatar: 'Ou escolha um avatar',
  codeText: 'Enviaremos um código para confirmar que é você.',
  email: 'E-mail',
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

/**
 * This top-level validate concerns phone and email entry and is separate from the validate groups
 * nested in createAccount and newPasswordScreen. userExists speaks of an email already registered,
 * not of a username taken, which is createAccount.alreadyTaken.
 */
export const validate = {
  mobileHeader: 'Digite o número do seu celular',
  numbers: 'Use apenas números',
  badMobile: 'Não foi possível enviar um código para esse número',
  emailHeader: 'Digite seu e-mail',
  badEmail: 'Esse e-mail não parece válido',
  userExists: 'Já existe uma conta com esse e-mail',
};

/**
 * The value for {timeout} should be a number without a unit, because " s" follows it: 45 gives
 * "Você poderá pedir outro código em 45 s". {target} closes its sentence, so the inserted address
 * or number needs no punctuation after it.
 */
export const verifyCodeScreen = {
  title: 'Confirme que é você',
  verify: 'CONFIRMAR',
  resend: 'Reenviar o código',
  description: 'Digite o código que enviamos para {target}',
  field: 'Código de verificação',
  invalid: 'O código está incorreto. Tente de novo.',
  missing: 'Não recebeu o código?',
  resending: 'Enviando',
  resendWait: 'Você poderá pedir outro código em {timeout} s',
};

/**
 * validate is the message itself, not a group of messages, so there is no further key to read
 * below it.
 */
export const forgotScreen = {
  header: 'Redefina sua senha',
  description: 'Vamos enviar um código para você escolher uma nova.',
  field: 'E-mail ou celular',
  placeholder: 'seu e-mail ou número do celular',
  button: 'Enviar código',
  validate: 'Digite seu e-mail ou celular',
};

/**
 * Three bullets hang under minUniqueCharacters, and any two kinds fulfil it: "senha123" has 8
 * characters with letters and digits, so it meets the length and variety rules as stated. The
 * bullet signs are part of the strings, so a view that draws its own would show two.
 * validate.cantVerify concerns a wrong code, unlike createAccount.cantVerify, which concerns the
 * robot check.
 */
export const newPasswordScreen = {
  text: 'Crie uma senha forte que atenda a tudo o que segue.',
  placeholder: 'sua senha',
  rules: {
    noEmail: 'não contém seu e-mail',
    minLength: 'tem pelo menos 8 caracteres',
    minUniqueCharacters: 'tem 2 dos seguintes:',
    letter: '• 1 letra (diferencia maiúsculas)',
    number: '• 1 número',
    special: '• 1 caractere especial (! @ # $ % ^ & *)',
    met: 'Atendido',
    notMet: 'Não atendido',
  },
  title: 'Crie uma nova senha',
  done: 'Sua senha foi definida!',
  backToLogin: 'VOLTAR AO LOGIN',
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

/**
 * The setting titles are stored in capitals, so they appear that way without any styling; the
 * descriptions and confirmations are in sentence case. dataDone promises a later refresh, while
 * picturesDone states that the images are already gone.
 */
export const systemSettings = {
  title: 'Ajustes do sistema',
  language: 'USAR O IDIOMA DO SISTEMA',
  languageText:
    'Se ativado, o app escolhe o idioma pela região do aparelho. Caso contrário, usa o inglês.',
  fontSize: 'USAR O TAMANHO DE FONTE DO SISTEMA',
  fontSizeText: 'Define se o texto do app acompanha o tamanho escolhido no aparelho.',
  fontSizeSaved: 'Fonte atualizada. Reinicie o app para melhor resultado.',
  draftStats: 'MOSTRAR ESTATÍSTICAS DO DAILY DRAFT',
  draftStatsText: 'Se ativado, suas ligas mostram mais estatísticas do Daily Draft.',
  pictures: 'LIMPAR IMAGENS SALVAS',
  picturesText:
    'Apaga do aparelho as imagens antigas dos mascotes. As mais recentes serão baixadas.',
  picturesDone: 'As imagens salvas foram apagadas.',
  data: 'RENOVAR DADOS SALVOS',
  dataText: 'Descarta os dados salvos do app para receber os atualizados.',
  dataDone: 'Os dados salvos serão renovados.',
};
