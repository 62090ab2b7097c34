export const leagueSettings = {
  header: 'Configurações da liga',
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
    options: {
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
