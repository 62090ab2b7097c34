/**
 * Defines the Portuguese wording of the live draft board and of the player queue, as constants
 * with tokens for the displaying code to fill. The auction texts keep two steps apart: 'indicar'
 * is naming a player for auction, in setNominator and nominatingDescription, while 'lance' is a
 * bid. 'Escolher' and 'escolha' cover picking, so mixing these words would blur which action a
 * button takes. startButton sets {type} in brackets after the noun, so the inserted word needs no
 * agreement. confirmStartMessage opens with 'Ele', which refers back to the draft named in
 * confirmStart, so the two belong together.
 */
export const draftboard = {
  box: {
    onTheClock: 'Na vez',
  },
  header: {
    auctionTurnTracker: 'Sua vez em {turns}',
    confirmEnd: {
      header: 'Encerrar o draft?',
      description: 'Depois disso, ninguém mais poderá escolher.',
    },
    confirmEndPhase: {
      header: 'Encerrar esta fase?',
      nominatingDescription: 'O tempo para indicar um jogador termina agora.',
      offeringDescription: 'O leilão termina agora, e o maior lance leva o jogador.',
    },
    confirmStart: 'Iniciar o draft de {leagueName}?',
    confirmStartMessage: 'Ele está marcado para {startTimeText}. Quer começar antes?',
    convertToLeague: 'Transformar em liga',
    copyUrl: 'Copiar link',
    deleteDraft: 'Excluir draft',
    duplicate: 'Duplicar draft',
    duplicateComplete: 'Draft duplicado',
    endButton: 'Encerrar draft',
    endPhaseButton: 'Encerrar fase',
    leaveDraft: 'Sair do draft',
    mute: 'Silenciar',
    unmute: 'Ativar som',
    notificationSettings: 'Configurações de notificações',
    pauseButton: 'Pausar draft',
    resumeButton: 'Retomar draft',
    settings: 'Configurações do draft',
    startButton: 'Iniciar draft ({type})',
    timesUp: 'Tempo esgotado',
  },
  main: {
    showPlayer: 'Ver jogador',
    removePick: 'Remover escolha',
    choosePlayer: 'Escolher jogador',
    cpuPick: 'Deixar o computador escolher',
    setNominator: 'Deixar este time indicar',
    setKeeper: 'Colocar um keeper',
    reassignPick: 'Reatribuir escolha',
    returnPick: 'Devolver escolha',
  },
  message: {
    draftStart: 'O draft começou. Boa sorte!',
    draftPause: 'O draft foi pausado.',
    draftResume: 'O draft foi retomado.',
    draftEnd: 'O draft terminou.',
  },
  playerList: {
    draft: 'Escolher',
    drafted: 'Escolhido',
    limit: 'Limite',
    projPick: 'Sua escolha: rodada {round}, nº {overall} geral',
  },
  screen: {
    claimButton: 'Ocupar',
    invite: {
      header: 'Convide seus amigos',
      description: 'O draft é mais divertido em grupo',
    },
    keepers: {
      header: 'Keepers a posicionar: {totalRemaining}',
    },
    setPlayer: 'Defina o jogador da escolha {number}',
    setPlayerAuction: 'Escolha um jogador para {team}',
    shareMockDone: {
      header: 'Simulado concluído',
      description: 'Mostre aos seus amigos',
    },
  },
  tabPlayer: {
    searchPlayer: 'Buscar jogador',
    searchResult: 'Resultados da busca',
    showDraftedPlayers: 'Ver escolhidos',
    sortBy: 'Ordenar por',
  },
  tabQueue: {
    empty: {
      header: 'Sua fila está vazia',
      description: 'Adicione os jogadores que você quer para tê-los à mão na sua vez.',
    },
  },
};

/**
 * The player is the subject of add and remove, and the past forms 'entrou' and 'saiu' are the same
 * for men and women, so any name fits unchanged. update and saveError contain no name.
 */
export const queue = {
  add: '{playerName} entrou na sua fila',
  remove: '{playerName} saiu da sua fila',
  update: 'Sua fila foi atualizada',
  saveError: 'Não foi possível salvar sua fila',
};
