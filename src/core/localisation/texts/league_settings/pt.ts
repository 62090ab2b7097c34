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
};

export const playoffSettings = {
  header: 'Configurações dos playoffs',
};

export const mainSettings = {
  commish: {
    title: 'Ferramentas para administrar sua liga',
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
      notifications: {
        title: 'Notificações',
        description: 'Escolha quais avisos receber',
      },
    },
  },
};
