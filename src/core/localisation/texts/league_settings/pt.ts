/**
 * Holds the Portuguese wording for league settings, rules, playoffs and the main settings menu as
 * four plain nested objects. Nothing is computed: a reader follows a key path, so
 * leagueSettings.waiverTypes.faabBidding.title yields 'Leilão FAAB', and a misspelt path yields
 * undefined at run time. Words in single braces, such as {sportName} or {time}, are ordinary
 * characters in quoted strings, so they stay visible until a caller replaces them. The objects are
 * created once when the module loads and shared by its importers, so a write to one would show up
 * everywhere it is used.
 */
export const leagueSettings = {
  header: 'Configurações da liga',
  readOnly: 'Só um comissário pode alterá-las',
  leagueName: { title: 'Nome da liga' },
  validate: {
    leagueName: {
      none: 'Sua liga precisa de um nome',
      tooLong: 'O nome tem mais de 50 caracteres',
    },
  },
  leagueType: {
    title: 'Tipo de liga',
    redraft: {
      title: 'Redraft',
      description: 'Todo ano os times começam do zero, e ninguém mantém jogadores.',
    },
    keeper: {
      title: 'Keeper',
      description: 'Cada time mantém alguns jogadores. Você escolhe quantos.',
    },
    dynasty: {
      title: 'Dynasty',
      description: 'Os times mantêm seus jogadores e escolhem calouros todo ano.',
    },
  },
  pickBan: {
    header: 'Escolher e banir',
    description: 'Antes de cada confronto os dois times escolhem e banem campeões.',
  },
  waiverTypes: {
    title: 'Tipo de waivers',
    tooltip: 'Quem fica com um jogador pedido por vários times.',
    rolling: {
      title: 'Rotativo',
      description: 'Quem recebe um jogador vai para o fim da fila.',
    },
    reverseStandings: {
      title: 'Classificação inversa',
      description: 'O último da classificação vem primeiro, semana a semana.',
    },
    faabBidding: {
      title: 'Leilão FAAB',
      description: 'O maior lance leva o jogador. O orçamento vale para toda a temporada.',
    },
    budget: 'Orçamento',
    bidMin: 'Lance mínimo',
  },
  waiverDayOfWeek: {
    title: 'Dia semanal de waivers',
    tooltip: 'Depois que o jogo começa, os jogadores esperam este dia para serem adicionados.',
  },
  waiverClearDay: {
    title: 'Dias em waivers',
    tooltip: 'Quanto tempo um jogador dispensado fica em waivers.',
  },
  tradeReviewDays: {
    title: 'Dias de análise de trocas',
    tooltip: 'Quanto tempo a liga pode analisar uma troca aceita.',
  },
  tradeDeadline: { title: 'Prazo para trocas' },
  maxKeepers: 'Máximo de keepers',
  keeperDeadline: {
    title: 'Prazo para os keepers',
    tooltip: 'Quanto antes do draft os keepers precisam estar escolhidos.',
  },
  maxTradeableRounds: {
    title: 'Rodadas negociáveis',
    tooltip: 'Quantas rodadas de cada draft futuro podem ser trocadas.',
  },
  taxi: {
    title: 'Vagas no taxi squad',
    tooltip: 'Espaço para jogadores jovens fora do elenco. Eles não podem ser titulares.',
  },
  taxiDuration: {
    title: 'Duração do taxi squad',
    none: { title: 'Sem limite', description: 'Ficam o tempo que o time quiser.' },
    oneYear: { title: 'Um ano', description: 'Até um ano de experiência na {sportName}.' },
    twoYears: { title: 'Dois anos', description: 'Até dois anos de experiência na {sportName}.' },
    threeYears: {
      title: 'Três anos',
      description: 'Até três anos de experiência na {sportName}.',
    },
    fourYears: {
      title: 'Quatro anos',
      description: 'Até quatro anos de experiência na {sportName}.',
    },
  },
  taxiDeadline: {
    title: 'Prazo do taxi squad',
    none: { title: 'Sem prazo', description: 'Dá para entrar a temporada toda.' },
    weekOne: { title: 'Semana 1', description: 'Ninguém entra depois da semana 1.' },
    weekTwo: { title: 'Semana 2', description: 'Ninguém entra depois da semana 2.' },
    weekThree: { title: 'Semana 3', description: 'Ninguém entra depois da semana 3.' },
    weekFour: { title: 'Semana 4', description: 'Ninguém entra depois da semana 4.' },
  },
  leagueAverageMatch: {
    title: 'Jogo contra a mediana',
    tooltip: 'Toda semana cada time também joga contra a pontuação mediana da liga.',
  },
  offseasonAdds: {
    title: 'Contratações fora da temporada',
    tooltip: 'Os times podem adicionar jogadores entre o fim da temporada e o próximo draft.',
  },
  disableAdds: {
    title: 'Desativar contratações',
    tooltip: 'Ninguém pode adicionar jogadores.',
  },
  capacityOverride: {
    title: 'Exceder o elenco',
    tooltip: 'Os times podem ter mais jogadores do que vagas.',
  },
  playoffsStartWeek: {
    title: 'Início dos playoffs',
    tooltip: 'A primeira semana dos playoffs. A temporada regular termina na semana anterior.',
    disabled: 'Sem playoffs',
  },
  playoffTeams: { title: 'Times nos playoffs', tooltip: 'Quantos times chegam aos playoffs.' },
  playoffType: {
    title: 'Chave inferior',
    tooltip: 'O que disputam os times fora dos playoffs.',
    toiletBowl: {
      name: 'Toilet bowl',
      description: 'Quem perde avança, até decidir o último lugar.',
    },
    consolationBracket: {
      name: 'Consolação',
      description: 'Quem vence avança, pelo melhor lugar fora dos playoffs.',
    },
  },
  continuousWaivers: {
    descriptions: {
      freeAgents: 'Dá para adicionar o dia todo.',
      waivers: 'Os pedidos são resolvidos na hora marcada.',
      locked: 'Ninguém pode adicionar jogadores.',
      waiverFa: 'Primeiro os pedidos, depois todos podem adicionar.',
    },
    warning: 'Vem antes dos waivers semanais ({time})',
  },
  continuousWaiversDays: {
    title: 'Agenda diária de waivers',
    tooltip: 'O que cada dia da semana permite.',
    header: 'Escolha o que cada dia permite',
    modalHeader: 'Waivers',
    FA: { title: '{day}: agentes livres o dia todo' },
    waiver: { title: '{day}: waivers às {time} {timezone}' },
    locked: { title: '{day}: bloqueado' },
    waiverfa: { title: '{day}: waivers até {time} {timezone}, depois agentes livres' },
  },
};

/**
 * Mostly on/off rules, each with a title and a description. The descriptions tell what happens
 * when the rule is on, except taxiVeterans, whose 'Sem isso' describes it being off. The reserve
 * phrases start in lower case because they fit inside alsoFor: with suspended, 'Também para
 * {players}' becomes 'Também para jogadores suspensos'. Giving them capitals would break that
 * sentence. The hour label uses {zone}, whereas the daily schedule in leagueSettings uses
 * {timezone}, so the two need different replacement names. The capitals in vetoes, copyId and the
 * gameMode title are typed into the text itself.
 */
export const leagueRules = {
  pickTrading: {
    title: 'Troca de escolhas do draft',
    description: 'Escolhas de drafts futuros podem ser trocadas',
  },
  disableTrades: {
    title: 'Desativar trocas',
    description: 'Os times não podem enviar propostas entre si',
  },
  benchLock: {
    title: 'Bloquear o banco',
    description: 'Jogadores do banco não podem ser dispensados depois de jogarem',
  },
  bestBall: {
    title: 'Best ball',
    description: 'A melhor escalação de cada semana conta sozinha',
  },
  directInvite: {
    title: 'Convidar só pelo nome',
    description: 'Os amigos são convidados um a um, sem link',
  },
  vetoes: 'PERMITIR VETO DE TROCAS',
  vetoVotes: 'Votos para vetar',
  secretVotes: 'Voto secreto',
  taxiVeterans: {
    title: 'Também para veteranos',
    description: 'Sem isso, só calouros podem entrar',
  },
  reserve: {
    title: 'Vagas para lesionados',
    alsoFor: 'Também para {players}',
    out: 'jogadores fora da partida',
    suspended: 'jogadores suspensos',
    doubtful: 'jogadores em dúvida',
    inactive: 'jogadores inativos',
    unreported: 'jogadores que não se apresentaram',
    covid: 'jogadores com COVID-19',
    dayToDay: 'jogadores em avaliação diária',
  },
  dailyWaivers: {
    title: 'Waivers diários',
    description: 'Cada dia da semana tem sua regra',
    hour: 'Hora dos waivers ({zone})',
    noon: 'Meio-dia',
  },
  afterGameStart: {
    title: 'Waivers após o início do jogo',
    description: 'Quem jogou hoje espera até a meia-noite',
  },
  gameMode: {
    title: 'MODO DE JOGO',
    lockIn: {
      title: 'Lock-In',
      description: 'Garanta os pontos dos seus jogadores depois do jogo deles e antes do próximo.',
      details: 'Como funciona o Lock-In',
      explanation:
        'Depois de cada jogo de um jogador você pode garantir os pontos dele na semana, até o próximo começar. Se não garantir nenhum, conta o último jogo da semana.',
    },
    gamePick: {
      title: 'Game Pick',
      description:
        'Escolha um jogo por jogador antes do início. Os pontos ficam travados quando o jogo escolhido começa.',
      details: 'Como funciona o Game Pick',
      explanation:
        'Para cada titular você escolhe um jogo da semana, e só esse conta. Depois que ele começa, a escolha é definitiva.',
    },
  },
  roundLength: {
    title: 'Duração das rodadas',
    oneWeek: {
      title: 'Uma semana',
      description: 'Cada rodada é decidida em uma semana.',
    },
    twoWeekFinal: {
      title: 'Final de duas semanas',
      description: 'A final soma duas semanas; as outras rodadas duram uma.',
    },
    twoWeeks: {
      title: 'Duas semanas',
      description: 'Cada rodada soma os pontos de duas semanas.',
    },
  },
  seeds: {
    title: 'Chaveamento',
    fixed: {
      title: 'Chave fixa',
      description: 'Os possíveis confrontos são conhecidos desde o início.',
    },
    reseeded: {
      title: 'Novo chaveamento',
      description: 'Em cada rodada o melhor time restante enfrenta o pior.',
    },
  },
  pool: {
    mostEntries: 'Máximo de brackets por usuário',
    hideChampions: 'Ocultar os campeões escolhidos até os jogos começarem',
    pointsPerPick: 'Pontos por acerto',
  },
  copyId: 'COPIAR ID DA LIGA',
  copied: 'Copiado!',
};

/**
 * Only the heading sits here. The wording for the playoff choices is split between the two objects
 * above: start week, number of teams and lower bracket in leagueSettings, round length and seeding
 * in leagueRules. Look there before adding a playoff text, or the same option may end up worded
 * twice.
 */
export const playoffSettings = {
  header: 'Configurações dos playoffs',
};

/**
 * Menu texts in two branches: commish for running the league, general for the entries grouped
 * under team, rules and league. Wording for a pool ('bolão') sits beside that for a league
 * ('liga') in three ways: as a cbbTitle next to title, as a separate entry such as deleteCbb, or
 * as the whole cbboptions group, spelled with a lower-case o. Keys are case-sensitive, so
 * cbbOptions would give undefined. A change to a league text usually calls for a look at its pool
 * counterpart, since neither is derived from the other.
 */
export const mainSettings = {
  commish: {
    title: 'Seu time, as regras e a liga',
    cbbTitle: 'Ferramentas para administrar seu bolão',
    linear: {
      delete: {
        title: 'Excluir liga',
        description: 'Remove esta liga para todos',
        enterName: 'Digite o nome da liga para confirmar',
        confirm: 'Times, mensagens e histórico serão apagados para sempre.',
      },
      deleteCbb: {
        title: 'Excluir bolão',
        description: 'Remove este bolão para todos',
        enterName: 'Digite o nome do bolão para confirmar',
        confirm: 'Chaves e mensagens serão apagadas para sempre.',
      },
      reset: {
        title: 'Reiniciar liga',
        description: 'Esvazia os elencos e volta para antes do draft',
        alert: 'Todos os elencos e resultados serão apagados. Não dá para desfazer.',
      },
    },
    options: {
      games: {
        title: 'Editar jogos escolhidos',
        description: 'Altere os jogos escolhidos de qualquer time nesta semana',
      },
      scores: {
        title: 'Editar placares',
        description: 'Altere os placares de qualquer semana e recalcule as campanhas',
      },
      lineups: {
        title: 'Editar escalações',
        description: 'Altere a escalação semanal de qualquer time',
      },
      editWaiver: {
        title: 'Editar waivers',
        description: 'Altere a ordem dos waivers',
        faabDescription: 'Altere a ordem e os orçamentos dos waivers',
        navigateTitle: 'Ordem dos waivers',
        navigateFaabTitle: 'Ordem e orçamentos',
      },
      roster: {
        title: 'Editar elencos',
        description: 'Adicione ou dispense jogadores de qualquer time',
        tradingTitle: 'Elencos e escolhas do draft',
        tradingDescription: 'Mova jogadores e escolhas de qualquer time',
      },
      schedule: {
        title: 'Editar calendário',
        description: 'Defina quem enfrenta quem a cada semana',
        alert: 'O calendário só pode ser editado durante a temporada regular.',
      },
      seeding: {
        title: 'Chaveamento dos playoffs',
        description: 'Altere a posição dos times',
      },
      updateCommish: {
        title: 'Comissários',
        description: 'Escolha quem administra a liga',
      },
    },
  },
  general: {
    groups: { team: 'Seu time', rules: 'Regras', league: 'Liga' },
    supplementalDraft: {
      standard: {
        title: 'Draft suplementar',
        description: 'Faça mais um draft nesta temporada; os times mantêm seus jogadores',
      },
    },
    options: {
      keepers: {
        title: 'Keepers',
        description: 'Defina seus keepers para o próximo draft',
      },
      settings: {
        title: 'Configurações da liga',
        description: 'Waivers, trocas e prazos',
      },
      scoring: {
        title: 'Pontuação',
        description: 'Quanto vale cada jogada',
      },
      slots: {
        title: 'Vagas do elenco',
        description: 'Titulares, banco e limites',
      },
      draft: {
        title: 'Draft',
        description: 'Horário, ordem e rodadas',
      },
      playoffs: {
        title: 'Playoffs',
        description: 'Semanas, times e posições',
      },
      divisions: {
        title: 'Divisões',
        description: 'Quem joga em qual',
      },
      members: {
        title: 'Membros',
        description: 'Quem comanda cada time',
      },
      history: {
        title: 'Histórico',
        description: 'Campeões e temporadas passadas',
      },
      corrections: {
        title: 'Correções de estatísticas',
        description: 'Pontos que mudaram depois',
      },
      gamePicks: {
        title: 'Como funciona a escolha de jogos',
        description: 'Um breve passeio pela sua liga de basquete',
      },
      hide: {
        title: 'Ocultar liga',
        cbbTitle: 'Ocultar bolão',
        confirm: 'Ela vai para suas ligas arquivadas. Você continua sendo membro.',
      },
      myTeam: {
        title: 'Meu time',
        description: 'Nome, imagem e apelidos dos jogadores',
      },
      coOwner: {
        title: 'Coproprietários',
        description: 'Comande seu time com um amigo',
      },
      leave: {
        title: 'Sair da liga',
        cbbTitle: 'Sair do bolão',
        confirm: 'Tem certeza? Você vai precisar de um convite para voltar.',
      },
    },
    cbboptions: {
      settings: { title: 'Configurações do bolão', description: 'Nome, chaves por membro, pontos' },
      members: { title: 'Membros', description: 'Todas as chaves e seus donos' },
      notifications: {
        title: 'Notificações',
        description: 'Escolha quais avisos receber',
      },
    },
  },
};
